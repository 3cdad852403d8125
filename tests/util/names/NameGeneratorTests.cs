/*
 * Checks name generators that draw from a roster or from a template. The roster generator hands
 * out its whole list before repeating a name, composes names from two lists, or falls back to
 * identifiers when the roster yields nothing. The order of names is random, so the tests sort them
 * before comparing.
 */
using Engine;

namespace Corestone.Runtime.Tests;

public sealed class NameGeneratorTests : IDisposable
{
    private readonly World _world = new();
    private readonly World.Entered _entered;

    public NameGeneratorTests() => _entered = _world.Enter();

    public void Dispose()
    {
        _entered.Dispose();
        _world.Dispose();
    }

    [Fact]
    public void NoNameComesTwiceBeforeAllWereGiven()
    {
        var generator = new NameGeneratorByRoster(new Roster { PredefinedNamesSet = ["Ada", "Bo", "Cy"], IsPredefinedNamesEnabled = true });
        for (var cycle = 0; cycle < 3; cycle++)
            Assert.Equal(["Ada", "Bo", "Cy"], Generate(generator, 3).Order());
    }

    [Fact]
    public void ComposedNamesEndWithTheirSecondParts()
    {
        // The first parts run out after two names and the second parts after three, each list on
        // its own cycle. So three names in a row hold all second parts and both first parts, in
        // each of the three rounds.
        var generator = new NameGeneratorByRoster(new Roster { FirstNamesSet = ["A", "B"], SecondNamesSet = ["C", "D", "E"], IsNamesCompositionEnabled = true });
        for (var cycle = 0; cycle < 3; cycle++)
        {
            var names = Generate(generator, 3);
            // The parts are one letter long and joined without a separator, as in "AC", so cutting
            // after the first letter takes them apart.
            Assert.Equal(["C", "D", "E"], names.Select(name => name[1..]).Order());
            Assert.Equal(["A", "B"], names.Select(name => name[..1]).Distinct().Order());
        }
    }

    [Theory]
    [InlineData("no names at all", false, false, false)]
    [InlineData("names, but all switched off", true, false, false)]
    [InlineData("only an empty list is switched on", true, false, true)]
    public void RosterThatHasNothingToGiveMakesIdentifiers(string why, bool hasNames, bool names, bool composed)
    {
        // In the last case composition is on, but both lists of parts are empty, and "Ada" must
        // not be used because predefined names are off.
        var generator = new NameGeneratorByRoster(new Roster
        {
            PredefinedNamesSet = hasNames ? ["Ada"] : [],
            IsPredefinedNamesEnabled = names,
            IsNamesCompositionEnabled = composed,
        });
        Assert.True(Guid.TryParseExact(generator.Generate(), "D", out _), why);
        Assert.NotEqual(generator.Generate(), generator.Generate());
    }

    [Fact]
    public void TemplateGetsANumber() => Assert.Matches("^Bot_[0-9]{3}$", new NameGeneratorByTemplate("Bot").Generate());

    /// <summary>
    /// The list is filled at once, so that reading the names several times does not draw new ones.
    /// </summary>
    private static List<string> Generate(NameGeneratorByRoster generator, int count) =>
        [.. Enumerable.Range(0, count).Select(_ => generator.Generate())];

    /// <summary>
    /// The lists start out empty and the switches off, so a test sets just what it needs.
    /// </summary>
    private sealed class Roster : INamesRoster
    {
        public bool IsPredefinedNamesEnabled { get; init; }
        public IReadOnlyCollection<string> PredefinedNamesSet { get; init; } = [];
        public bool IsNamesCompositionEnabled { get; init; }
        public IReadOnlyCollection<string> FirstNamesSet { get; init; } = [];
        public IReadOnlyCollection<string> SecondNamesSet { get; init; } = [];
    }
}
