/*
 * Links two conversations with the same number, 7, through a simulated net, so that a test drives
 * both from one clock. Tick moves the clock and the net on, lets both ends take in what has
 * arrived, and then lets both write. What one end writes can therefore only be read in a later
 * tick.
 */
using Engine.Network;

namespace Engine.Tests;

/// <summary>Two ends of one conversation over a net with faults, ticked in turn.</summary>
internal sealed class ConversationPair
{
    /// <summary>
    /// Shared by reading and writing in both directions, so its content only counts until the next
    /// datagram.
    /// </summary>
    private readonly byte[] _datagram = new byte[KcpConnection.LargestDatagram];
    private readonly IDatagrams _here, _there;

    public ConversationPair(MemoryNet net, uint firstNumber = 0)
    {
        Net = net;
        (_here, _there) = (net.Open(1), net.Open(2));
        (Here, There) = (new KcpConversation(7, new KcpMemory(), firstNumber), new KcpConversation(7, new KcpMemory(), firstNumber));
    }

    public MemoryNet Net { get; }

    public KcpConversation Here { get; }

    public KcpConversation There { get; }

    /// <summary>Starts shortly before the millisecond counter wraps around.</summary>
    public uint Now { get; private set; } = uint.MaxValue - 1000;

    /// <summary>
    /// Counts both directions, before the net decides on a loss.
    /// </summary>
    public int DatagramsSent { get; private set; }

    /// <summary>
    /// Without thereReads the far end neither reads nor writes, like a program that hangs.
    /// </summary>
    public void Tick(uint milliseconds = 10, bool thereReads = true)
    {
        // In steps of 10 the hundredth tick reaches uint.MaxValue and the next one wraps to 9.
        Now += milliseconds;
        Net.Advance(milliseconds / 1000.0);
        Read(_here, Here);
        if (thereReads)
            Read(_there, There);
        Write(Here, _here, 2);
        if (thereReads)
            Write(There, _there, 1);
    }

    private void Read(IDatagrams from, KcpConversation to)
    {
        while (from.Receive(_datagram, out var length, out _))
            Assert.True(to.Read(_datagram.AsSpan(0, length), Now));
    }

    private void Write(KcpConversation from, IDatagrams to, ushort port)
    {
        from.BeginWriting(Now);
        while (from.Write(_datagram) is > 0 and var length)
        {
            DatagramsSent++;
            to.Send(_datagram.AsSpan(0, length), new NetAddress(NetAddress.Loopback, port));
        }
    }
}
