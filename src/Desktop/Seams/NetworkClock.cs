using System.Buffers.Binary;
using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using Mewbay.Engine;

namespace Mewbay.Desktop;

/// Asks a time server for the time, with a single small packet.
sealed class NetworkClock : INetworkTime
{
    const int Port = 123,
        Length = 48,
        TransmitTime = 40;
    static readonly DateTime epoch = new(1900, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    public bool Reachable => NetworkInterface.GetIsNetworkAvailable();

    /// The name's resolution and the answer share one limit, so that a dead name server holds up nobody.
    public DateTime? Ask(string server, TimeSpan patience)
    {
        try
        {
            using var limit = new CancellationTokenSource(patience);
            return Task.Run(() => Exchange(server, limit.Token)).WaitAsync(patience).GetAwaiter().GetResult();
        }
        catch (Exception e) when (e is SocketException or TimeoutException or OperationCanceledException or ArgumentException)
        {
            return null;
        }
    }

    static async Task<DateTime?> Exchange(string server, CancellationToken limit)
    {
        var addresses = await Dns.GetHostAddressesAsync(server, AddressFamily.InterNetwork, limit);
        using var socket = new Socket(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
        await socket.ConnectAsync(new IPEndPoint(addresses[0], Port), limit);
        var packet = new byte[Length];
        packet[0] = 0x1B;
        await socket.SendAsync(packet, limit);
        int received = await socket.ReceiveAsync(packet, limit);
        return received < Length ? null : Read(packet);
    }

    static DateTime? Read(ReadOnlySpan<byte> packet)
    {
        ulong seconds = BinaryPrimitives.ReadUInt32BigEndian(packet[TransmitTime..]),
            fraction = BinaryPrimitives.ReadUInt32BigEndian(packet[(TransmitTime + 4)..]);
        return seconds == 0 ? null : epoch.AddMilliseconds(seconds * 1000 + ((fraction * 1000) >> 32));
    }
}
