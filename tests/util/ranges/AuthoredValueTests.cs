/*
 * Loads a small JSON asset through the content system and checks that its authored fields arrive
 * as working ranges, sets, quantities and filters. Load builds new content for each call from one
 * text, with the runtime's assembly and this one supplied, and the nested Drop declares a field
 * for each kind of value.
 */
using Corestone.Runtime.ObjectFilter;
using Engine;

namespace Corestone.Runtime.Tests;

public class AuthoredValueTests
{
    [Fact]
    public void ContentFillsRangesSetsAndFilters()
    {
        var drop = Load("""
            {
              "type": "Drop",
              "amount": [2, 5],
              "area": { "useRangeForX": true, "x": [-1, 1], "y": [3, 3] },
              "days": { "valueType": "Any", "values": ["Monday"] },
              "gold": [ { "entity": "rare", "quantity": 3 }, { "entity": "common" } ],
              "health": {
                "filters": [
                  { "filter": { "type": "FloatNumericFilter", "fType": "InRange", "valueRange": { "type": "MinMaxFloat", "min": 2, "max": 5 } }, "operation": "OR" },
                  { "filter": { "type": "FloatNumericFilter", "fType": "Comparison", "cType": "GreaterThan", "comparableValue": 90 } }
                ]
              }
            }
            """);
        Assert.Equal((2, 5), (drop.Amount.Min, drop.Amount.Max));
        // Only x is limited, so (0, 99, 99) passes although y is listed as [3, 3], while (2, 3, 0)
        // fails on x.
        Assert.True(drop.Area.Contains(new(0, 99, 99)) && !drop.Area.Contains(new(2, 3, 0)));
        Assert.True(drop.Days.Any && drop.Days.Values.Length == 0);
        // An entry without a quantity counts once.
        Assert.Equal(["rare", "rare", "rare", "common"], drop.Gold.SelectMany(gold => gold));
        // With OR, 3 passes as lying within 2 to 5 and 91 as greater than 90; 50 passes neither.
        Assert.Equal([true, false, true], new[] { 3f, 50, 91 }.Select(drop.Health.IsMatching));
    }

    [Fact]
    public void ValueThatIsListedTwiceIsAnError() => Assert.Contains("lists a value twice",
        Assert.Throws<ContentException>(() => Load("""{ "type": "Drop", "days": { "valueType": "Optional", "values": ["Monday", "Monday"] } }""")).Message);

    private static Drop Load(string text) =>
        new Content([new ContentTexts { ["drop.json"] = text }], typeof(MinMaxInt).Assembly, typeof(AuthoredValueTests).Assembly).LoadNow<Drop>("drop");

    private sealed class Drop : Asset
    {
        [Authored] public MinMaxInt Amount;
        [Authored] public MinMaxVector3 Area;
        [Authored] public MultipleValue<DayOfWeek> Days = new(false);
        [Authored] public EntityQuantity<string>[] Gold = [];
        [Authored] public CompositeFilter<float> Health = new();
    }
}
