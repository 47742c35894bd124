using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;
using Mewbay.Desktop;
using Mewbay.Engine;
using Xunit;

namespace Mewbay.Tests;

public class PostTests
{
    const string Ok = "HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\n{}";
    static readonly TimeSpan patience = TimeSpan.FromSeconds(.5);
    static readonly Dictionary<string, string> form = new() { ["uuid"] = "7", ["name"] = "a%20b" };

    readonly BlockingCollection<Action> arrived = [];

    string? Send(string address)
    {
        string? got = "no answer";
        new WebPost(new TextLog(TextWriter.Null), arrived.Add, patience).Send(address, form, reply => got = reply);
        Assert.True(arrived.TryTake(out var answer, TimeSpan.FromSeconds(30)));
        answer();
        return got;
    }

    /// <summary>A server on this machine that listens to one letter and says something, or nothing.</summary>
    static (string Address, Task<string> Letter) Serve(string? reply)
    {
        var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        async Task<string> Listen()
        {
            using var caller = await server.AcceptTcpClientAsync();
            var letter = new StringBuilder();
            var buffer = new byte[4096];
            while (!letter.ToString().EndsWith("name=a%2520b") && await caller.GetStream().ReadAsync(buffer) is > 0 and var read)
                letter.Append(Encoding.ASCII.GetString(buffer, 0, read));
            if (reply == null)
                await Task.Delay(patience * 4);
            else
                await caller.GetStream().WriteAsync(Encoding.ASCII.GetBytes(reply));
            return letter.ToString();
        }
        return ($"http://127.0.0.1:{((IPEndPoint)server.LocalEndpoint).Port}/api/claim-reward", Listen());
    }

    [Fact]
    public async Task A_form_arrives_as_it_was_written()
    {
        var (address, letter) = Serve(Ok);
        Assert.Equal("{}", Send(address));
        var lines = (await letter).Split("\r\n");
        Assert.Equal(("POST /api/claim-reward HTTP/1.1", "uuid=7&name=a%2520b"), (lines[0], lines[^1]));
        Assert.Contains("Content-Type: application/x-www-form-urlencoded", lines);
        Assert.DoesNotContain(lines, line => line.StartsWith("User-Agent") || line.StartsWith("Cookie"));
    }

    [Theory]
    [InlineData(null)]
    [InlineData("meow")]
    [InlineData("HTTP/1.1 502 Bad Gateway\r\nContent-Length: 2\r\n\r\n{}")]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 99999999\r\n\r\n{}")]
    public void Who_is_silent_or_talks_nonsense_has_no_answer(string? reply) => Assert.Null(Send(Serve(reply).Address));

    [Theory]
    [InlineData("http://codes.example/api")]
    [InlineData("ftp://127.0.0.1/api")]
    [InlineData("codes.example")]
    [InlineData("http://127.0.0.1:1/api")]
    public void Nothing_is_sent_unsealed_nor_to_where_nobody_lives(string address) => Assert.Null(Send(address));
}
