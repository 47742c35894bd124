using System.Buffers.Binary;
using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using Mewbay.Engine;

namespace Mewbay.Desktop;

/// <summary>Asks time servers for the time, with a single small packet each. The game waits for the first answer, and after the machine has
/// slept; all others come in behind its back.</summary>
sealed class NetworkClock : INetworkTime
{
    const int Length = 48,
        TransmitTime = 40;
    static readonly DateTime epoch = new(1900, 1, 1, 0, 0, 0, DateTimeKind.Utc);
    static readonly TimeSpan good = TimeSpan.FromMinutes(5),
        young = TimeSpan.FromSeconds(30),
        // More than that apart, and the machine has slept or somebody has set its clock.
        drift = TimeSpan.FromSeconds(2);

    /// <summary>What a server told, and what the machine's stopwatch and clock said then.</summary>
    sealed record Answer(DateTime Time, TimeProvider Machine)
    {
        readonly long ticks = Machine.GetTimestamp();
        readonly DateTimeOffset device = Machine.GetUtcNow();
        public TimeSpan Age => Machine.GetElapsedTime(ticks);
        public bool Drifts => (Machine.GetUtcNow() - device - Age).Duration() > drift;
    }

    readonly int port;
    readonly TimeProvider machine;
    volatile Answer? last;
    Task? asking;

    public NetworkClock(int port = 123, TimeProvider? machine = null)
    {
        (this.port, this.machine) = (port, machine ?? TimeProvider.System);
        Reachable = NetworkInterface.GetIsNetworkAvailable();
        NetworkChange.NetworkAvailabilityChanged += (_, change) => Reachable = change.IsAvailable;
    }

    public bool Reachable { get; private set; }

    public DateTime? Ask(string server, TimeSpan patience)
    {
        if (asking == null || last is { Drifts: true })
        {
            last = null;
            asking = Fetch(server, patience);
            asking.Wait();
        }
        else if (asking.IsCompleted && !(last?.Age < young))
            asking = Fetch(server, patience);
        return last is { } answer ? answer.Time + answer.Age : null;
    }

    /// <summary>The name's resolution and the answer share one limit, so that a dead name server holds up nobody. When no server has answered for
    /// long, the time isn't known any more.</summary>
    Task Fetch(string server, TimeSpan patience) =>
        Task.Run(async () =>
        {
            try
            {
                using var limit = new CancellationTokenSource(patience);
                if (await Exchange(server, limit.Token).WaitAsync(patience) is { } time)
                    last = new(time, machine);
            }
            catch (Exception e) when (e is SocketException or TimeoutException or OperationCanceledException or ArgumentException) { }
            if (last?.Age > good)
                last = null;
        });

    async Task<DateTime?> Exchange(string server, CancellationToken limit)
    {
        var addresses = await Dns.GetHostAddressesAsync(server, AddressFamily.InterNetwork, limit);
        using var socket = new Socket(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
        await socket.ConnectAsync(new IPEndPoint(addresses[0], port), limit);
        var packet = new byte[Length];
        // Version 3, and we are a client.
        packet[0] = 0x1B;
        await socket.SendAsync(packet, limit);
        int received = await socket.ReceiveAsync(packet, limit);
        return received < Length ? null : Read(packet);
    }

    /// <summary>Seconds since 1900 and their fraction; a server that refuses leaves them at 0.</summary>
    static DateTime? Read(ReadOnlySpan<byte> packet)
    {
        ulong seconds = BinaryPrimitives.ReadUInt32BigEndian(packet[TransmitTime..]),
            fraction = BinaryPrimitives.ReadUInt32BigEndian(packet[(TransmitTime + 4)..]);
        return seconds == 0 ? null : epoch.AddMilliseconds(seconds * 1000 + ((fraction * 1000) >> 32));
    }
}
