/*
 * Pins the bytes that NetWriter makes and checks that NetReader turns them back into the same
 * values. The table in Values feeds the round trip, and further tests cover nested records, text
 * that is refused, unsound input and deep nesting. Bytes reach a reader through the Reader helper,
 * which wraps them in a frame and steps into it before the first read. The last test fixes the
 * hashes and signatures made from names.
 */
namespace Engine.Tests;

/// <summary>The bytes sent. The two sides may be of different builds, so the format must not change.</summary>
public sealed class WireTests
{
    private readonly Codecs _codecs = new();

    /// <summary>
    /// The underlying type decides the form: a byte goes as it is, so 20 is 14 in hex, while Wide
    /// is written like an int, so 7 becomes 14 and is sent as 0E.
    /// </summary>
    private enum Small : byte { Ten = 10, Twenty = 20 }

    private enum Wide { Minus = -1, Seven = 7 }

    private readonly record struct Heal(uint Caster, Small Kind, float Amount, string? Note);

    private record struct Hero(string Id, int Level, Heal[] Heals, List<Wide>? Slots);

    /// <summary>
    /// Unsigned numbers up to 240 take one byte. Up to 2,287 the rest above 240 is split over two:
    /// 300 leaves 60, hence F1 3C. Up to 67,823, F9 leads two bytes holding the rest above 2,288.
    /// Beyond that the first byte tells how many little-endian bytes follow, from FA for three to
    /// FF for eight. Signed numbers are folded first, so that -1 becomes 1 and 1 becomes 2. Text
    /// and arrays send their length plus one, which leaves 0 for null; text uses two fixed bytes
    /// for it.
    /// </summary>
    public static TheoryData<string, object?, Type, string> Values => new()
    {
        { "one byte", 240u, typeof(uint), "F0" },
        { "two bytes, first", 241u, typeof(uint), "F1 01" },
        { "two bytes, last", 2_287u, typeof(uint), "F8 FF" },
        { "three bytes, first", 2_288u, typeof(uint), "F9 00 00" },
        { "three bytes, last", 67_823u, typeof(uint), "F9 FF FF" },
        { "a length in front", 67_824u, typeof(uint), "FA F0 08 01" },
        { "last of three", 16_777_215u, typeof(uint), "FA FF FF FF" },
        { "four bytes", 16_777_216u, typeof(uint), "FB 00 00 00 01" },
        { "largest 32-bit", uint.MaxValue, typeof(uint), "FB FF FF FF FF" },
        { "largest 64-bit", ulong.MaxValue, typeof(ulong), "FF FF FF FF FF FF FF FF FF" },
        { "small negative", -1, typeof(int), "01" },
        { "small positive", 1, typeof(int), "02" },
        { "largest", int.MaxValue, typeof(int), "FB FE FF FF FF" },
        { "smallest", int.MinValue, typeof(int), "FB FF FF FF FF" },
        { "smallest 64-bit", long.MinValue, typeof(long), "FF FF FF FF FF FF FF FF FF" },
        { "no text", null, typeof(string), "00 00" },
        { "empty text", "", typeof(string), "01 00" },
        { "text", "abc", typeof(string), "04 00 61 62 63" },
        { "no array", null, typeof(int[]), "00" },
        { "empty array", Array.Empty<int>(), typeof(int[]), "01" },
        { "array", new[] { 1, -1 }, typeof(int[]), "03 02 01" },
        { "one second", TimeSpan.FromSeconds(1), typeof(TimeSpan), "80 96 98 00 00 00 00 00" },
        { "yes", true, typeof(bool), "01" },
        { "vector", new Vector3(1, 0, -2), typeof(Vector3), "00 00 80 3F 00 00 00 00 00 00 00 C0" },
        { "one-byte enumeration", Small.Twenty, typeof(Small), "14" },
        { "four-byte enumeration", Wide.Seven, typeof(Wide), "0E" },
        { "optional number", 5, typeof(int?), "01 0A" },
        { "record", new Heal(300, Small.Ten, 1, null), typeof(Heal), "F1 3C 0A 00 00 80 3F 00 00" },
    };

    [Theory]
    [MemberData(nameof(Values))]
    public void ValueTravelsAs(string why, object? value, Type type, string bytes)
    {
        var writer = new NetWriter(_codecs);
        // The type is only known at run time, so the generic method is closed by reflection. The
        // table has to name it, because a null carries no type and a boxed 5 doesn't tell int?
        // from int.
        typeof(NetWriter).GetMethod(nameof(NetWriter.Write))!.MakeGenericMethod(type).Invoke(writer, [value]);
        Assert.True(bytes == Hex(writer), $"{why}: {Hex(writer)}");
        Assert.Equal(value, typeof(NetReader).GetMethod(nameof(NetReader.Read))!.MakeGenericMethod(type).Invoke(Reader(writer.Written), null));
    }

    [Fact]
    public void NestedRecordsComeBackWhole()
    {
        var hero = new Hero("ånd", 12, [new Heal(1, Small.Ten, 0.5f, "x"), default], [Wide.Minus, Wide.Seven]);
        var writer = new NetWriter(_codecs);
        writer.Write(hero);
        var read = Reader(writer.Written).Read<Hero>();
        // Field by field, because the equality of the record would compare the array and the list
        // by reference, and those read back are new objects. Heal holds only plain values, so its
        // elements compare by content.
        Assert.Equal((hero.Id, hero.Level), (read.Id, read.Level));
        Assert.Equal(hero.Heals, read.Heals);
        Assert.Equal(hero.Slots, read.Slots);
    }

    [Theory]
    [InlineData("unpaired surrogate", 1, '\ud800')]
    [InlineData("a byte too long", 65_535, 'a')]
    public void TextThatCannotTravelLeavesNoTrace(string why, int length, char letter)
    {
        var writer = new NetWriter(_codecs);
        // One byte goes in first to show that a refused text takes back its own bytes and nothing
        // written before it.
        writer.WriteByte(7);
        Assert.ThrowsAny<ArgumentException>(() => writer.WriteString(new string(letter, length)));
        Assert.True(Hex(writer) == "07", why);
        // 65,534 is the longest that fits, since the length plus one must not exceed 65,535 in its
        // two bytes. The writer also has to be usable after the failures.
        writer.WriteString(new string('a', 65_534));
        Assert.Equal(1 + 2 + 65_534, writer.Length);
    }

    [Theory]
    [InlineData("the end comes too early", typeof(Vector3), "00 00")]
    [InlineData("text beyond the end", typeof(string), "FF FF 61")]
    [InlineData("broken text", typeof(string), "03 00 C3 28")]
    [InlineData("16 million elements in 10 bytes", typeof(Hero[]), "FB 00 00 00 01 00 00 00 00 00")]
    [InlineData("more elements than there can be", typeof(long[]), "FF FF FF FF FF FF FF FF FF")]
    [InlineData("neither true nor false", typeof(bool), "02")]
    public void UnsoundBytesFailBeforeAnythingIsMadeForThem(string why, Type type, string bytes)
    {
        // Each row breaks one rule. In "03 00 C3 28", for instance, the length is 2, but C3 opens
        // a two-byte character that 28 can't continue. "FB 00 00 00 01" announces 16,777,215
        // elements with only five bytes left.
        var reader = Reader(Convert.FromHexString(bytes.Replace(" ", "")));
        var before = GC.GetAllocatedBytesForCurrentThread();
        var failure = Record.Exception(() => typeof(NetReader).GetMethod(nameof(NetReader.Read))!.MakeGenericMethod(type).Invoke(reader, null));
        // Invoke wraps what the reader throws, so the real failure is the inner exception.
        Assert.True(failure?.InnerException is BadDataException or System.Text.DecoderFallbackException, $"{why}: {failure}");
        // The allowance covers reflection and the exception, but no array sized by the announced
        // count. Only this thread is counted, so tests running beside it don't matter.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 200_000);
    }

    private record struct Crate(List<Crate>? Inside);

    [Fact]
    public void ListsWithinListsDoNotExhaustTheProcess()
    {
        var bytes = new byte[NetServer.LargestFrame];
        // A count byte of 2 means one element, and that element is again a Crate with a list, so
        // each byte opens one more level.
        Array.Fill(bytes, (byte)2);
        Exception? failure = null;
        // The usual stack size; the default of some systems is larger.
        var thread = new Thread(() => failure = Record.Exception(() => Reader(bytes).Read<Crate>()), maxStackSize: 1 << 20);
        thread.Start();
        thread.Join();
        // A stack overflow can't be caught and would end the whole test process, so the reader has
        // to stop by itself and report bad data.
        Assert.IsType<BadDataException>(failure);
    }

    [Fact]
    public void IdentifiersComeFromNames()
    {
        // Known values of the 32-bit FNV-1a hash.
        Assert.Equal(0x811C9DC5u, Network.NetNames.Hash(""));
        Assert.Equal(0xE40C292Cu, Network.NetNames.Hash("a"));
        Assert.Equal(0xBF9CF968u, Network.NetNames.Hash("foobar"));
        // The signature holds the return type, the full name of the declaring type, the method and
        // the parameter types, so a change to one of them gives another text to hash.
        Assert.Equal("System.Void Engine.Tests.Soldier::Shout(System.String,System.Int32)",
            Network.NetNames.Signature(typeof(Soldier).GetMethod(nameof(Soldier.Shout))!));
    }

    private static string Hex(NetWriter writer) => string.Join(' ', Convert.ToHexString(writer.Written).Chunk(2).Select(pair => new string(pair)));

    private NetReader Reader(ReadOnlySpan<byte> bytes)
    {
        // In a frame of its own, like everything that arrives.
        var frame = new NetWriter(_codecs);
        frame.BeginFrame(1);
        frame.WriteBytes(bytes);
        var reader = new NetReader(_codecs);
        reader.Load(frame.EndFrame(int.MaxValue));
        Assert.True(reader.NextFrame(int.MaxValue, out _));
        return reader;
    }
}
