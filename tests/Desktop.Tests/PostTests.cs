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
            while (!letter.ToString().EndsWith("name=a%2520b"))
                letter.Append(Encoding.ASCII.GetString(buffer, 0, await caller.GetStream().ReadAsync(buffer)));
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
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 99999999\r\n\r\n{}")]
    public void Who_is_silent_or_talks_nonsense_has_no_answer(string? reply) => Assert.Null(Send(Serve(reply).Address));

    [Theory]
    [InlineData("http://codes.example/api")]
    [InlineData("ftp://127.0.0.1/api")]
    [InlineData("codes.example")]
    [InlineData("http://127.0.0.1:1/api")]
    public void Nothing_is_sent_unsealed_nor_to_where_nobody_lives(string address) => Assert.Null(Send(address));

    [Fact]
    public void The_title_says_one_thing_after_the_other_once_and_never_at_night()
    {
        List<string?> said = [];
        var notices = new TitleNotices(said.Add);
        var noon = new DateTime(2026, 3, 5, 12, 0, 0);
        foreach (var (minutes, text) in new[] { (3, "c"), (1, "a"), (1, "b"), (4, "d"), (11 * 60 + 30, "e") })
            notices.Schedule(noon.AddMinutes(minutes), text);
        void Until(DateTime from, DateTime to)
        {
            for (var now = from; now < to; now = now.AddSeconds(5))
                notices.Look(now);
        }
        Until(noon, noon.AddMinutes(1));
        Assert.Empty(said);
        Until(noon.AddMinutes(1), noon.AddHours(19.9));
        Assert.Equal(["a", "b", "c", "d"], said.Order());
        Until(noon.AddHours(20), noon.AddHours(21));
        Assert.Equal("e", said[^1]);
        notices.Schedule(noon.AddHours(22), "never");
        notices.CancelAll();
        Until(noon.AddHours(22), noon.AddHours(23));
        Assert.Equal((6, null), (said.Count, said[^1]));
    }
}
