using System.Buffers.Binary;
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using Mewbay.Desktop;
using Mewbay.Engine;
using Xunit;

namespace Mewbay.Tests;

public class SeamTests
{
    static readonly DateTime noon = new(2026, 5, 1, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>A time server on this machine that answers with `length` bytes and the given time.</summary>
    static async Task Serve(UdpClient server, int length, DateTime time)
    {
        while (true)
        {
            var asked = await server.ReceiveAsync();
            Assert.Equal(48, asked.Buffer.Length);
            var reply = new byte[length];
            if (length >= 44)
                BinaryPrimitives.WriteUInt32BigEndian(
                    reply.AsSpan(40),
                    time == default ? 0 : (uint)(time - new DateTime(1900, 1, 1, 0, 0, 0, DateTimeKind.Utc)).TotalSeconds
                );
            await server.SendAsync(reply, asked.RemoteEndPoint);
        }
    }

    static DateTime? Ask(int length, DateTime time, string server = "127.0.0.1")
    {
        using var udp = new UdpClient(new IPEndPoint(IPAddress.Loopback, 0));
        if (length > 0)
            _ = Serve(udp, length, time);
        return new NetworkClock(((IPEndPoint)udp.Client.LocalEndPoint!).Port).Ask(server, TimeSpan.FromSeconds(.5));
    }

    [Fact]
    public void A_time_server_is_believed() => Assert.Equal(noon, Ask(48, noon)!.Value, TimeSpan.FromSeconds(2));

    [Theory]
    [InlineData(40)]
    [InlineData(47)]
    [InlineData(48)]
    [InlineData(0)]
    public void Half_an_answer_a_refusal_and_silence_tell_no_time(int length) => Assert.Null(Ask(length, length == 48 ? default : noon));

    [Fact]
    public void A_server_that_doesn_t_exist_tells_no_time() => Assert.Null(Ask(0, noon, "no.such.server.invalid"));

    [Fact]
    public void The_time_goes_on_without_asking_again()
    {
        using var udp = new UdpClient(new IPEndPoint(IPAddress.Loopback, 0));
        _ = Serve(udp, 48, noon);
        var clock = new NetworkClock(((IPEndPoint)udp.Client.LocalEndPoint!).Port);
        var first = clock.Ask("127.0.0.1", TimeSpan.FromSeconds(1));
        udp.Close();
        Assert.True(clock.Ask("127.0.0.1", TimeSpan.FromSeconds(1)) > first);
    }

    /// <summary>A machine whose clocks go on by themselves for as long as one likes.</summary>
    sealed class Later : TimeProvider
    {
        public TimeSpan By;

        public override long GetTimestamp() => base.GetTimestamp() + (long)(By.TotalSeconds * TimestampFrequency);

        public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + By;
    }

    [Fact]
    public void Nobody_waits_for_servers_that_have_fallen_silent()
    {
        using var udp = new UdpClient(new IPEndPoint(IPAddress.Loopback, 0));
        _ = Serve(udp, 48, noon);
        var machine = new Later();
        var clock = new NetworkClock(((IPEndPoint)udp.Client.LocalEndPoint!).Port, machine);
        var patience = TimeSpan.FromSeconds(1);
        Assert.NotNull(clock.Ask("127.0.0.1", patience));
        udp.Close();
        machine.By = TimeSpan.FromMinutes(6);
        var started = Stopwatch.StartNew();
        Assert.Equal(noon.AddMinutes(6), clock.Ask("127.0.0.1", patience)!.Value, TimeSpan.FromSeconds(3));
        Assert.InRange(started.Elapsed, TimeSpan.Zero, patience / 2);
        Assert.True(SpinWait.SpinUntil(() => clock.Ask("127.0.0.1", patience) == null, TimeSpan.FromMinutes(1)));
    }

    [Fact]
    public void A_folder_belongs_to_one_game_until_that_has_ended()
    {
        var folder = Directory.CreateTempSubdirectory("mewbay").FullName;
        using (Claim.Take(folder))
        {
            Assert.Null(Claim.Take(folder));
            // Somebody tidies up while the game runs.
            if (!OperatingSystem.IsWindows())
                Directory.Delete(folder, recursive: true);
            Assert.Null(Claim.Take(folder));
        }
        using (var next = Claim.Take(folder))
            Assert.NotNull(next);
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_log_ends_no_game()
    {
        var folder = Path.GetTempFileName();
        // There is a file where the folder should be.
        new Diary(folder).Fault("no room");
        var writer = new StreamWriter(new MemoryStream());
        writer.Dispose();
        new TextLog(writer).Say("closed");
        File.Delete(folder);
    }

    [Fact]
    public void Documents_are_kept_and_their_names_stay_names()
    {
        var folder = Directory.CreateTempSubdirectory("mewbay").FullName;
        using var answers = new System.Collections.Concurrent.BlockingCollection<Action>();
        var store = new FolderDocuments(Directory.CreateDirectory(Path.Combine(folder, "in")).FullName, answers.Add);
        DocumentAnswer Do(Action<Action<DocumentAnswer>> work)
        {
            DocumentAnswer got = default;
            work(answer => got = answer);
            answers.Take()();
            return got;
        }

        Assert.Equal(new DocumentAnswer(null), Do(a => store.Read("saves", "mimi", a)));
        Assert.False(Do(a => store.Write("saves", "mimi", "{}", a)).Failed);
        Assert.Equal("{}", Do(a => store.Read("saves", "mimi", a)).Text);
        Do(a => store.Delete("saves", "mimi", a));
        Assert.Null(Do(a => store.Read("saves", "mimi", a)).Text);
        Assert.True(Do(a => store.Write("saves", "../../out", "{}", a)).Failed);
        Assert.Equal(["in"], Directory.EnumerateFileSystemEntries(folder).Select(Path.GetFileName));
        Directory.Delete(folder, recursive: true);
    }
}
