using System.Buffers.Binary;
using Engine.Network;

namespace Engine;

/// <summary>
/// One end of an open connection. It converts between the datagrams of a session and its messages; the transport to
/// which it belongs sends and receives them.
/// </summary>
public sealed class KcpConnection
{
    internal const int LargestDatagram = 1200;

    /// <summary>The type and the session.</summary>
    internal const int DataHeaderSize = 9;

    internal const int PingSize = DataHeaderSize + sizeof(uint);

    private const double LongestSilence = 10;
    private const double LongestFarewell = 1;
    private const double PingInterval = 1;
    private const int CloseCopies = 3;

    /// <summary>
    /// In seconds. A slower reply came from a side that was loading, or contains the number of <see cref="Ping"/> instead
    /// of a time. It is only used until there is a better one.
    /// </summary>
    private const float LongestRoundTrip = 1;

    private readonly IDatagrams _datagrams;
    private readonly TransportSettings _settings;
    private readonly KcpMemory _memory;
    private readonly KcpConversation _conversation;

    private double _silence;
    private double _farewell;
    private double _untilPing;
    private DisconnectReason? _end;
    private bool _isAnnounced;
    private bool _isMuted;
    private bool _mayReportEnd;

    internal KcpConnection(IDatagrams datagrams, NetAddress address, ulong session, TransportSettings settings, KcpMemory memory)
    {
        _datagrams = datagrams;
        _settings = settings;
        _memory = memory;
        _conversation = new KcpConversation((uint)session, memory);
        Address = address;
        Session = session;
    }

    public NetAddress Address { get; internal set; }

    /// <summary>
    /// Seconds since the last valid datagram from the other side, which sends one at least every
    /// second while it is alive.
    /// </summary>
    public double Silence => _silence;

    /// <summary>The smoothed round-trip time, in seconds; 0 until the first reply.</summary>
    public float RoundTrip { get; private set; }

    internal ulong Session { get; }

    internal ulong Key { get; set; }

    /// <summary>Whether datagrams are still exchanged. After its end, a connection is never opened again.</summary>
    internal bool IsOpen { get; private set; } = true;

    /// <summary>Whether the other side has shown that it knows the session.</summary>
    internal bool IsAnswered { get; private set; }

    /// <summary>Whether its end has been reported, so that it can be removed.</summary>
    internal bool IsOver { get; private set; }

    /// <summary>Informs the other side soon that the connection exists.</summary>
    internal void PingNow() => _untilPing = 0;

    internal void Send(ReadOnlySpan<byte> message)
    {
        if (_end != null)
            return;
        _conversation.Send(message);
        if (_conversation.Unsent > _settings.MaxUnsent)
            Break(DisconnectReason.TooSlow);
    }

    /// <summary>
    /// Ends the connection after the other side has received everything sent so far. Messages from there are no longer
    /// reported.
    /// </summary>
    internal void BeginClosing(DisconnectReason reason)
    {
        _isMuted = true;
        _end ??= reason;
    }

    /// <summary>Ends the connection now, and informs the other side.</summary>
    internal void Break(DisconnectReason reason)
    {
        if (!IsOpen)
            return;
        BeginClosing(reason);
        IsOpen = false;
        Span<byte> close = stackalloc byte[DataHeaderSize + 1];
        WriteHeader(close, PacketKind.Close);
        close[DataHeaderSize] = (byte)_end!.Value;
        for (var i = 0; i < CloseCopies; i++)
            _datagrams.Send(close, Address);
    }

    /// <summary>The session to which a datagram with a complete header belongs.</summary>
    internal static ulong SessionOf(ReadOnlySpan<byte> datagram) => BinaryPrimitives.ReadUInt64LittleEndian(datagram[1..]);

    /// <summary>Whether a datagram replies to a <see cref="Ping"/> with this number.</summary>
    internal static bool IsPong(ReadOnlySpan<byte> datagram, uint number) =>
        (PacketKind)datagram[0] == PacketKind.Pong
        && datagram.Length == PingSize
        && BinaryPrimitives.ReadUInt32LittleEndian(datagram[DataHeaderSize..]) == number;

    /// <summary>Sends a ping with a number instead of the time, to check whether the other side has this address now.</summary>
    internal void Ping(in NetAddress address, uint number)
    {
        if (IsOpen)
            SendTime(PacketKind.Ping, number, address);
    }

    /// <summary>Reads a datagram from <see cref="Address"/>. Invalid ones and those of other sessions have no effect.</summary>
    internal void Read(ReadOnlySpan<byte> datagram, double now)
    {
        if (!IsOpen || datagram.Length < DataHeaderSize || SessionOf(datagram) != Session)
            return;
        var body = datagram[DataHeaderSize..];
        switch ((PacketKind)datagram[0])
        {
            case PacketKind.Data when _conversation.Read(body, Milliseconds(now)):
                if (_conversation.IsBroken)
                    Break(DisconnectReason.BadData);
                break;
            case PacketKind.Ping when body.Length == sizeof(uint):
                SendTime(PacketKind.Pong, BinaryPrimitives.ReadUInt32LittleEndian(body), Address);
                break;
            case PacketKind.Pong when body.Length == sizeof(uint):
                MeasureRoundTrip(Milliseconds(now) - BinaryPrimitives.ReadUInt32LittleEndian(body));
                break;
            case PacketKind.Close when body.Length == 1:
                _end ??= (DisconnectReason)body[0];
                IsOpen = false;
                break;
            default:
                return;
        }

        IsAnswered = true;
        _silence = 0;
    }

    /// <summary>Called once a tick, when everything that has arrived is read.</summary>
    internal void CheckTimeouts(double elapsed)
    {
        _silence += elapsed;
        if (_silence > LongestSilence && IsOpen)
            Break(DisconnectReason.Silence);
        if (_end != null)
            _farewell += elapsed;
        _mayReportEnd = _end != null;
    }

    /// <summary>The next event for the layer above; false when there is none.</summary>
    internal bool Next(out TransportEvent happened)
    {
        happened = default;
        if (!_isAnnounced)
        {
            _isAnnounced = true;
            happened = new TransportEvent(this, TransportEventKind.Connected);
            return true;
        }

        if (!_isMuted && _conversation.TryReceive(out var message))
        {
            happened = new TransportEvent(this, message);
            return true;
        }

        if (!_mayReportEnd || IsOver)
            return false;
        IsOver = true;
        happened = new TransportEvent(this, TransportEventKind.Disconnected, _end!.Value);
        return true;
    }

    internal void Flush(double now, double elapsed)
    {
        if (!IsOpen)
            return;
        _untilPing -= elapsed;
        if (_untilPing <= 0)
        {
            _untilPing = PingInterval;
            SendTime(PacketKind.Ping, Milliseconds(now), Address);
        }

        _conversation.BeginWriting(Milliseconds(now));
        var datagram = _memory.Datagram.AsSpan();
        WriteHeader(datagram, PacketKind.Data);
        while (_conversation.Write(datagram[DataHeaderSize..]) is > 0 and var length)
            _datagrams.Send(datagram[..(DataHeaderSize + length)], Address);

        if (_end != null && (_conversation.HasDelivered || _farewell > LongestFarewell))
            Break(_end.Value);
    }

    private static uint Milliseconds(double seconds) => (uint)(long)(seconds * 1000);

    private void MeasureRoundTrip(uint milliseconds)
    {
        var seconds = milliseconds / 1000f;
        if (RoundTrip is 0 or LongestRoundTrip)
            RoundTrip = Math.Min(seconds, LongestRoundTrip);
        else if (seconds < LongestRoundTrip)
            RoundTrip = (7 * RoundTrip + seconds) / 8;
    }

    private void SendTime(PacketKind kind, uint milliseconds, in NetAddress to)
    {
        Span<byte> datagram = stackalloc byte[PingSize];
        WriteHeader(datagram, kind);
        BinaryPrimitives.WriteUInt32LittleEndian(datagram[DataHeaderSize..], milliseconds);
        _datagrams.Send(datagram, to);
    }

    private void WriteHeader(Span<byte> datagram, PacketKind kind)
    {
        datagram[0] = (byte)kind;
        BinaryPrimitives.WriteUInt64LittleEndian(datagram[1..], Session);
    }
}
