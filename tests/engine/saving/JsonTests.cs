/*
 * Writes values with Json, reads them back and compares both the exact text and the result. The
 * small private types at the end each hold one difficulty, such as a getter without setter, a
 * constructor with parameters, a readonly field or a setter that throws. Failures have to arrive
 * as JsonException, while missing text gives null.
 */
using System.Text.Json;

namespace Engine.Tests;

public class JsonTests
{
    /// <summary>
    /// The UTC kind matters: it is what puts the "Z" at the end of the text.
    /// </summary>
    private static readonly DateTime Noon = new(2026, 3, 1, 12, 0, 0, DateTimeKind.Utc);

    [Fact]
    public void RecordsAreStoredByTheNamesOfTheirMembers()
    {
        var record = new Slots
        {
            playtime = 1.5f,
            Updated = Noon.AddTicks(1),
            Levels = { [Slot.Legs] = 2, [Slot.Head] = 1 },
            Rewards = { [7] = "b", [-1] = "a" },
        };
        // Properties come before fields. An enum is a number as a value (5) but a name as a key,
        // one tick is the seventh decimal, and Picky is missing because it can't be read.
        Assert.Equal(
            """{"Favourite":5,"Levels":{"Legs":2,"Head":1},"Rewards":{"7":"b","-1":"a"},"playtime":1.5,"Updated":"2026-03-01T12:00:00.0000001Z","Never":"0001-01-01T00:00:00"}""",
            Json.Write(record));
        var read = Json.Read<Slots>(Json.Write(record))!;
        Assert.Equal([Slot.Legs, Slot.Head], read.Levels.Keys);
        Assert.Equal([7, -1], read.Rewards.Keys);
        // Comparing two DateTime values ignores their kind, so the kind is compared separately.
        Assert.Equal((record.Updated, DateTimeKind.Utc), (read.Updated, read.Updated.Kind));
        Assert.Equal(DateTime.MinValue, read.Never);
    }

    [Fact]
    public void WhatOnlyTheTypeItselfMaySetIsReadAgain()
    {
        Assert.Equal([1, 2], Json.Read<Closed>("""{"List":[1,2]}""")!.List);
        Assert.Equal(3, Json.Read<Closed>("""{"Number":3}""")!.Number);
        Assert.True(Json.Read<Policy>("""{"isagree":true}""")!.IsAgree);
        Assert.Equal(new Item(3, "x"), Json.Read<Item>(Json.Write(new Item(3, "x"))));
        // Neither 0.5 nor true is a default, so a member skipped in reading would show.
        Assert.Equal(0.5f, Json.Read<Channel>(Json.Write(new Channel(0.5f, true))).Volume);
        Assert.True(Json.Read<Channel>(Json.Write(new Channel(0.5f, true))).Mute);
    }

    [Fact]
    public void BareValuesAreDocuments()
    {
        Assert.True(Json.Read<bool>("true"));
        // Written as object, so the text has to follow the type of the value itself.
        Assert.Equal("hero", Json.Read<string>(Json.Write<object>("hero")));
        Assert.Equal(Noon, Json.Read<DateTime?>(Json.Write(Noon)));
    }

    [Fact]
    public void LocalTimesKeepTheirMomentAndNeverStaysNever()
    {
        var local = Noon.ToLocalTime();
        Assert.Equal(Noon, Json.Read<DateTime>(Json.Write(local)).ToUniversalTime());
        // The offset must be there even where local time is UTC.
        Assert.Matches("[+-]..:..\"$", Json.Write(local));
        // In UTC this would be three hours before the smallest DateTime, so it is read as that
        // smallest value instead of failing.
        Assert.Equal(DateTime.MinValue, Json.Read<DateTime>("\"0001-01-01T00:00:00+03:00\""));
        Assert.Equal("\"0001-01-01T00:00:00\"", Json.Write(DateTime.SpecifyKind(DateTime.MinValue, DateTimeKind.Local)));
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData(null)]
    public void NoTextIsNoObject(string? text) => Assert.Null(Json.Read<Slots>(text));

    /// <summary>
    /// The inputs fail at different stages. 23:59:59 on the last day of 9999 at -14:00 would be
    /// 13:59:59 UTC in the year 10000, and -1 makes the setter of Picky throw.
    /// </summary>
    [Theory]
    [InlineData("{")]
    [InlineData("[]")]
    [InlineData("<html>")]
    [InlineData("""{"Updated":"yesterday"}""")]
    [InlineData("""{"Levels":{"Tail":1}}""")]
    [InlineData("""{"Never":"9999-12-31T23:59:59-14:00"}""")]
    [InlineData("""{"Picky":-1}""")]
    public void WhateverIsWrongIsOneKindOfFailure(string text) =>
        Assert.ThrowsAny<JsonException>(() => Json.Read<Slots>(text));

    /// <summary>
    /// The gap makes the number of Legs differ from its position.
    /// </summary>
    private enum Slot { Head = 0, Legs = 5 }

    private sealed class Slots
    {
        public float playtime;
        public DateTime Updated;
        public DateTime Never;
        public Slot Favourite { get; set; } = Slot.Legs;
        public Dictionary<Slot, int> Levels { get; set; } = [];
        public Dictionary<int, string> Rewards { get; set; } = [];
        public int Picky { set => ArgumentOutOfRangeException.ThrowIfNegative(value); }
    }

    private sealed class Policy(bool isAgree)
    {
        public bool IsAgree { get; } = isAgree;
    }

    private sealed class Closed
    {
        public List<int> List { get; } = [];
        public int Number { get; private set; }
    }

    private readonly record struct Item(int Level, string Name);

    private readonly struct Channel(float volume, bool mute)
    {
        public readonly float Volume = volume;
        public bool Mute { get; } = mute;
    }
}
