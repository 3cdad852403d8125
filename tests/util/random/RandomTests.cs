/*
 * Checks where random points land in an area and which element a weighted pick chooses. Chance is
 * taken out: points are drawn through a ScriptedRandom with a fixed whole number and ratio, and
 * the weighted picks are handed their roll.
 */
namespace Corestone.Runtime.Tests;

public class RandomTests
{
    /// <summary>
    /// Sizes are full lengths around the centre: a width of 2 at x = 10 runs from 9 to 11. The Y
    /// shapes lie flat and keep y, the Z shapes stand upright and keep z. For the ring, a ratio of
    /// 0.5 between 2 and 4 is a radius of 3, so x is 5 + 3 = 8.
    /// </summary>
    public static TheoryData<string, Func<AreaRandom, Vector3>, float, Vector3> Points => new()
    {
        { "lower corner", area => area.RectY(new(10, 2, -4), 2, 6), 0, new(9, 2, -7) },
        { "upper corner", area => area.RectY(new(10, 2, -4), new Vector2(2, 6)), 1, new(11, 2, -1) },
        { "square", area => area.SquareY(new(10, 2, -4), 2), 1, new(11, 2, -3) },
        { "upright corner", area => area.RectZ(new(10, 2, -4), 2, 6), 1, new(11, 5, -4) },
        { "upright square", area => area.SquareZ(new(10, 2, -4), 2), 0, new(9, 1, -4) },
        { "90 degrees point to +x", area => area.CircleBorderY(new(5, 1, 7), 2), 0, new(7, 1, 7) },
        { "ring", area => area.CircleY(new(5, 1, 7), 2, 4), 0.5f, new(8, 1, 7) },
        { "disc", area => area.SphereY(new(5, 1, 7), 4), 0.25f, new(6, 1, 7) },
        { "disc of no size", area => area.SphereY(new(5, 1, 7), 0), 1, new(5, 1, 7) },
    };

    [Theory]
    [MemberData(nameof(Points))]
    public void PointsLieWhereTheDrawsPutThem(string why, Func<AreaRandom, Vector3> draw, float ratio, Vector3 expected)
    {
        // The whole number 90 serves as the angle in degrees, the ratio as the position between
        // the limits of each float draw.
        var point = draw(new AreaRandom(new ScriptedRandom(90, ratio)));
        Assert.True(expected.Approximately(point, 1e-5f), $"{why}: {point}");
    }

    [Theory]
    [InlineData("below all", 1.9f, null)]
    [InlineData("the lower border", 2, "a")]
    [InlineData("a shared border goes to the earlier", 4, "a")]
    [InlineData("the next shared border", 7, "b")]
    [InlineData("the upper border", 12, "c")]
    [InlineData("beyond all", 12.5f, null)]
    public void WeightedPickStartsAtTheSmallestWeight(string why, float roll, string? expected)
    {
        string[] list = ["a", "b", "c"];
        float Weight(string element) => element switch { "a" => 2, "b" => 3, _ => 5 };
        // The bands start at the smallest weight, 2, and not at 0: a has 2 to 4, b 4 to 7 and c 7
        // to 12. One overload finds that minimum itself, the other is given it.
        var picks = (new GlobalRandom().WeightedList(list, roll, Weight), new GlobalRandom().WeightedList(list, roll, 2, Weight));
        Assert.True((expected, expected) == picks, $"{why}: {picks}");
    }

    [Fact]
    public void WeightedPickFromNothing()
    {
        Assert.Null(new GlobalRandom().WeightedList<string>([], 1, 1, _ => throw new InvalidOperationException()));
        // Without a given minimum the smallest weight of an empty list is needed, which does not
        // exist, so this overload throws where the other returns null.
        Assert.Throws<InvalidOperationException>(() => new GlobalRandom().WeightedList<string>([], 1, _ => 1));
    }
}
