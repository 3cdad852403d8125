/*
 * Checks filters that decide whether a value matches: numeric ones, composites that join several,
 * and the extensions that apply a filter to sequences or scene objects. The helpers at the end
 * build the numeric filters, whose FType selects which of their other settings are used. Small
 * filters and components defined here stand in for the scene side, so that the outcome depends on
 * the extensions and not on a filter's own rule.
 */
using Engine;

namespace Corestone.Runtime.ObjectFilter.Tests;

public class FilterTests
{
    /// <summary>
    /// Compare tests against 0.1, CompareWithBounds against a range of 0 to 100. The last three
    /// rows leave FType unset, which selects the test by ValueRange, with both ends included.
    /// </summary>
    public static TheoryData<string, IFilter<float>, float, bool> Numbers => new()
    {
        { "about equal", Compare(ComparisonType.Equals), 0.1f + 1e-9f, true },
        { "not equal", Compare(ComparisonType.Equals), 0.11f, false },
        { "less", Compare(ComparisonType.LessThan), 0.1f, false },
        { "less or equal", Compare(ComparisonType.LessThanOrEqual), 0.1f, true },
        { "greater", Compare(ComparisonType.GreaterThan), 0.1f, false },
        { "greater or equal", Compare(ComparisonType.GreaterThanOrEqual), 0.1f, true },
        { "full", CompareWithBounds(DynamicMinMaxComparisonType.EqualsMax), 100, true },
        { "nearly full", CompareWithBounds(DynamicMinMaxComparisonType.EqualsMax), 99.9f, false },
        { "not full", CompareWithBounds(DynamicMinMaxComparisonType.LessThanMax), 99.9f, true },
        { "at most full", CompareWithBounds(DynamicMinMaxComparisonType.LessThanOrEqualMax), 100, true },
        { "empty", CompareWithBounds(DynamicMinMaxComparisonType.EqualsMin), 0, true },
        { "not empty", CompareWithBounds(DynamicMinMaxComparisonType.GreaterThanMin), 0, false },
        { "at least empty", CompareWithBounds(DynamicMinMaxComparisonType.GreaterThanOrEqualMin), 0, true },
        { "lower end", new FloatNumericFilter { ValueRange = new MinMaxFloat(2, 5) }, 2, true },
        { "upper end", new FloatNumericFilter { ValueRange = new MinMaxFloat(2, 5) }, 5, true },
        { "outside", new FloatNumericFilter { ValueRange = new MinMaxFloat(2, 5) }, 5.1f, false },
    };

    [Theory]
    [MemberData(nameof(Numbers))]
    public void NumberMatches(string why, IFilter<float> filter, float number, bool expected) =>
        Assert.True(expected == filter.IsMatching(number), why);

    [Fact]
    public void UnknownKindsOfTestAreNamed()
    {
        Assert.Equal("Logic for FilterType.7 not implemented.", Message(new IntNumericFilter { FType = (FilterType)7 }));
        // FType has to be Comparison here, or the filter would not get as far as looking at CType.
        Assert.Equal("Logic for ComparisonType.7 is not implemented.", Message(new IntNumericFilter { FType = FilterType.Comparison, CType = (ComparisonType)7 }));
        Assert.Equal("Evaluation for LogicOperation.7 is not implemented.", Assert.Throws<NotImplementedException>(() => ((LogicOperation)7).Evaluate(true, true)).Message);

        static string Message(IntNumericFilter filter) => Assert.Throws<NotImplementedException>(() => filter.IsMatching(1)).Message;
    }

    /// <summary>
    /// Entries alternate between a filter (1 matches, 0 does not, _ is missing) and the operation
    /// that joins it to the next. There is no precedence: "1|1&amp;0" is (1|1)&amp;0 and so false,
    /// whereas binding &amp; first would give true.
    /// </summary>
    [Theory]
    [InlineData("from left to right", "0&1|1", true)]
    [InlineData("also where the other order would differ", "1|1&0", false)]
    [InlineData("both sides of an exclusive or", "1^1", false)]
    [InlineData("an entry without filter matches", "1&_", true)]
    [InlineData("none at all", "", true)]
    public void FiltersJoinFromLeftToRight(string why, string entries, bool expected)
    {
        var filter = new CompositeFilter<int>();
        for (var i = 0; i < entries.Length; i += 2)
        {
            // The position in "|&^" is cast to LogicOperation, so the order of these signs must
            // follow the enum's values: or is 0, and is 1, exclusive or is 2. The last entry has
            // nothing to join, so its default operation has no effect.
            filter.Filters.Add(new OpFilter<int>
            {
                Filter = entries[i] == '_' ? null : Is(entries[i] == '1'),
                Operation = i + 1 < entries.Length ? (LogicOperation)"|&^".IndexOf(entries[i + 1]) : default,
            });
        }

        // The target must be 0, because the filters made by Is compare with 0.
        Assert.True(expected == filter.IsMatching(0), why);
    }

    [Fact]
    public void FiltersApplyToSequencesAndSceneThings()
    {
        var even = new Even();
        Assert.Equal([2, 4], even.Filter([1, 2, 3, 4]));
        // A sequence matches when all its elements do, which makes an empty one match as well.
        Assert.True(even.IsMatching([2, 4]) && even.IsMatching([]) && !even.IsMatching([2, 3]));

        using var world = new World();
        var marked = new SceneObject(world, "marked");
        var other = marked.Add<Other>();
        var marker = marked.Add<Marker>();
        var plain = new SceneObject(world, "plain");
        var filter = new IsMarker();
        // The filter wants a Marker, and all three lead to one: the scene object carries it, the
        // other component sits on the same object, and the last is the marker itself.
        Assert.True(filter.IsMatching([marked, other, marker]));
        // IsMarker agrees to whatever it is given, so a false here means that no Marker was found
        // and the filter was not decisive.
        Assert.False(filter.IsMatching(plain));
        Assert.False(IFilterExtensions.TryExtractT<Marker>(plain, out _));
    }

    private static FloatNumericFilter Compare(ComparisonType type) =>
        new() { FType = FilterType.Comparison, CType = type, ComparableValue = 0.1f };

    private static FloatNumericFilter CompareWithBounds(DynamicMinMaxComparisonType type) =>
        new() { FType = FilterType.DynamicMinMaxComparison, MinMaxComparisonType = type, MinValue = 0, MaxValue = 100 };

    /// <summary>
    /// Relies on ComparableValue staying 0: for a target of 0, "equals 0" holds and "less than 0"
    /// does not.
    /// </summary>
    private static IntNumericFilter Is(bool matching) =>
        new() { FType = FilterType.Comparison, CType = matching ? ComparisonType.Equals : ComparisonType.LessThan };

    private sealed class Even : IFilter<int>
    {
        public bool IsMatching(int target) => target % 2 == 0;
    }

    private sealed class IsMarker : IFilter<Marker>
    {
        public bool IsMatching(Marker target) => true;
    }

    private sealed class Marker : SceneComponent;

    private sealed class Other : SceneComponent;
}
