/*
 * Tests a conversation in two ways: as a pair over a net with adjustable faults, and alone with
 * datagrams written out byte by byte. The pairs run on simulated time in ticks of 10 ms, and tests
 * change the loss between ticks to hit a chosen moment. They check order, early resending,
 * recovery after a pause, a full window and allocation. The lone conversations show which input is
 * refused and which breaks them.
 */
using Engine.Network;

namespace Engine.Tests;

public sealed class KcpConversationTests
{
    [Theory]
    [InlineData("a perfect net", 0.0, 0.0, 0.0, 0u, 1_000)]
    [InlineData("loss, doubles, overtaking, and numbers that wrap", 0.2, 0.1, 0.06, uint.MaxValue - 300, 1_000)]
    [InlineData("messages of many fragments", 0.2, 0.1, 0.06, uint.MaxValue - 300, 60_000)]
    public void EveryMessageComesOnceAndInOrder(string why, double loss, double doubling, double jitter, uint firstNumber, int largest)
    {
        var pair = new ConversationPair(new MemoryNet(seed: 5) { Delay = 0.05, Loss = loss, Doubling = doubling, Jitter = jitter }, firstNumber);
        var random = new Random(3);
        var messages = Enumerable.Range(0, 300).Select(i =>
        {
            // The first message is empty, because that too must arrive as a message of its own.
            var message = new byte[i == 0 ? 0 : random.Next(largest)];
            random.NextBytes(message);
            return message;
        }).ToList();
        foreach (var message in messages)
            pair.Here.Send(message);

        var arrived = 0;
        // Arrival is not enough: the confirmations must also have found their way back to the
        // sender.
        for (var ticks = 0; arrived < messages.Count || !pair.Here.HasDelivered; ticks++)
        {
            // Stops a hanging test after 1000 simulated seconds.
            Assert.True(ticks < 100_000, $"{why}: stuck after {arrived} messages");
            pair.Tick();
            while (pair.There.TryReceive(out var message))
                Assert.True(message.SequenceEqual(messages[arrived++]), $"{why}: message {arrived}");
        }
    }

    [Fact]
    public void ALostMessageIsSentAgainEarlyWhenTwoLaterOnesHaveArrived()
    {
        var pair = new ConversationPair(new MemoryNet { Delay = 0.1 });
        // Gives the sender its one measurement of the round trip, which takes 200 ms here. Reading
        // it at the far end leaves "lost" as the next message due.
        pair.Here.Send("measures the line"u8);
        Run(pair, 250);
        Read(pair.There);

        // Only the tick that first sends "lost" loses everything. The two later messages go out in
        // ticks of their own, so each is confirmed separately.
        pair.Net.Loss = 1;
        pair.Here.Send("lost"u8);
        pair.Tick();
        pair.Net.Loss = 0;
        for (var i = 0; i < 2; i++)
        {
            pair.Here.Send("later"u8);
            pair.Tick();
        }

        // After a single measurement it would wait for 600 ms without such a sign, and then be 100 ms on its way.
        Run(pair, 430);
        // By now 450 ms have passed since the first sending. The later messages arrive by about
        // 120 ms, their confirmations are back by about 230, and a copy sent then arrives by about
        // 340.
        Assert.True(pair.There.TryReceive(out var message));
        Assert.True(message.SequenceEqual("lost"u8));
    }

    [Theory]
    [InlineData("a narrow line that loses what is too much, after 3 s without anything", 125_000, 0.2, 0.02, 3_000, false)]
    [InlineData("a narrow line that lets it wait", 125_000, double.PositiveInfinity, 0.02, 3_000, false)]
    [InlineData("a reader who was busy for 9 s, on a very poor line", double.PositiveInfinity, 0, 0.2, 9_000, true)]
    public void AllIsSoonWellAgainAfterAPause(string why, double rate, double queue, double loss, int pause, bool isReadersPause)
    {
        const int PerTick = 400; // 40 KB a second.
        for (var seed = 1; seed <= 5; seed++)
        {
            var pair = new ConversationPair(new MemoryNet(seed) { Delay = 0.04, BytesPerSecond = rate, LongestQueue = queue, Loss = loss });
            var delay = 0;
            Play(3_000);
            // Either the line loses everything while both ends keep running, or the line stays as
            // it was and only the reader stands still. The sender goes on queueing messages in
            // both cases.
            pair.Net.Loss = isReadersPause ? loss : 1;
            Play(pause, thereReads: !isReadersPause);
            pair.Net.Loss = loss;
            // The time allowed for recovery. After it the delay is checked every 100 ms for two
            // seconds, so a brief good moment does not pass.
            Play(2_500);
            for (var i = 0; i < 20; i++)
            {
                Play(100);
                Assert.True(delay < 400, $"{why}: {delay} ms, seed {seed}");
            }

            void Play(int milliseconds, bool thereReads = true)
            {
                Span<byte> message = stackalloc byte[PerTick];
                for (; milliseconds > 0; milliseconds -= 10)
                {
                    // Each message carries its time of sending, and both ends share one clock.
                    // Unsigned subtraction bridges the wrap: sent at uint.MaxValue - 9 and read at
                    // 40 gives 50 ms.
                    BitConverter.TryWriteBytes(message, pair.Now);
                    pair.Here.Send(message);
                    pair.Tick(thereReads: thereReads);
                    while (pair.There.TryReceive(out var arrived))
                        delay = (int)(pair.Now - BitConverter.ToUInt32(arrived));
                }
            }
        }
    }

    [Fact]
    public void ASlowReaderStopsTheSenderAndIsAskedWhenItsWordWasLost()
    {
        var pair = new ConversationPair(new MemoryNet { Delay = 0.01 });
        // Each message fits one segment, so this is exactly two windows full.
        for (var i = 0; i < 2 * KcpConversation.Window; i++)
            pair.Here.Send("x"u8);
        Run(pair, 2_000);
        // The far end took one window and no more, because nobody had read from it. Reading now
        // makes room, which it has to announce.
        Assert.Equal(KcpConversation.Window, Read(pair.There));
        var sent = pair.DatagramsSent;

        // Loses that announcement, so the sender still believes the window is full.
        pair.Net.Loss = 1;
        Run(pair, 1_000);
        pair.Net.Loss = 0;
        Assert.Equal(0, Read(pair.There));
        // Few datagrams in a whole second: the ends neither fall silent nor flood the line.
        Assert.InRange(pair.DatagramsSent - sent, 1, 3);

        // Nothing new is sent by the test, so the second half only arrives if the sender asks
        // again for room.
        Run(pair, 8_000);
        Assert.Equal(KcpConversation.Window, Read(pair.There));
    }

    [Theory]
    [InlineData("of another conversation", 0, 1, false)]
    [InlineData("unknown command", 4, 80, false)]
    [InlineData("beyond the window", 13, 4, false)]
    [InlineData("confirms what was never sent", 16, 2, false)]
    [InlineData("announces more than there is", 20, 4, false)]
    [InlineData("announces less than there is", 20, 2, false)]
    [InlineData("a length below zero", 23, 255, false)]
    [InlineData("as it should be", 20, 3, true)]
    public void AnUnsoundDatagramChangesNothing(string why, int index, byte value, bool isSound)
    {
        // Push number 0 of conversation 7: "abc", last fragment.
        byte[] datagram = [7, 0, 0, 0, 81, 0, 0, 4, 9, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 3, 0, 0, 0, .. "abc"u8];
        // Numbers are little-endian. A 4 at index 13 makes the segment's number 1024, just past a
        // window that starts at 0; 255 at index 23 makes the length negative. The last row writes
        // the 3 that is already there.
        datagram[index] = value;
        var conversation = new KcpConversation(7, new KcpMemory());
        Assert.True(conversation.Read(datagram, 0) == isSound, why);
        Assert.True(conversation.TryReceive(out var message) == isSound, why);
        conversation.BeginWriting(0);
        var answer = new byte[100];
        // A refused datagram must not even be answered.
        Assert.Equal(isSound ? KcpSegment.HeaderSize : 0, conversation.Write(answer));
        // Command 82 confirms: it repeats time 9 and number 0, and the 1 at index 16 names the
        // next number expected.
        if (isSound)
            Assert.Equal([7, 0, 0, 0, 82, 0, 0, 4, 9, 0, 0, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0], answer[..KcpSegment.HeaderSize]);
    }

    [Fact]
    public void FragmentsThatMakeNoMessageBreakTheConversation()
    {
        var conversation = new KcpConversation(7, new KcpMemory());
        // Byte 5 tells how many fragments still follow. After a 5 there must come a 4, but here a
        // second 5 comes. Each segment is sound in itself, so Read accepts both, and the fault
        // only shows when they are put together.
        for (byte number = 0; number < 2; number++)
            Assert.True(conversation.Read([7, 0, 0, 0, 81, 5, 0, 4, 9, 0, 0, 0, number, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0], 0));
        Assert.True(conversation.IsBroken);
        Assert.False(conversation.TryReceive(out _));
    }

    [Fact]
    public void SteadyTrafficAllocatesNothing()
    {
        // On the worse connection the buffers have grown beyond what is needed later.
        var pair = new ConversationPair(new MemoryNet(seed: 1) { Delay = 0.05, Loss = 0.3, Jitter = 0.02 });
        var message = new byte[3_000];
        Exchange(500);
        pair.Net.Loss = 0.1;
        Exchange(500);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Exchange(1_000);
        // The 2000 messages carry 6 MB, so 20,000 bytes leave about ten for each. The simulated
        // net runs on this thread and is counted too.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 20_000);

        // Both ends are emptied in each tick, so that no window fills up and stops the traffic.
        void Exchange(int ticks)
        {
            for (; ticks > 0; ticks--)
            {
                pair.Here.Send(message);
                pair.There.Send(message);
                pair.Tick();
                Read(pair.Here);
                Read(pair.There);
            }
        }
    }

    /// <summary>
    /// Takes all messages that are ready and returns their count.
    /// </summary>
    private static int Read(KcpConversation conversation)
    {
        var count = 0;
        while (conversation.TryReceive(out _))
            count++;
        return count;
    }

    /// <summary>
    /// Rounds up to whole ticks: 25 ms would make three.
    /// </summary>
    private static void Run(ConversationPair pair, int milliseconds)
    {
        for (; milliseconds > 0; milliseconds -= 10)
            pair.Tick();
    }
}
