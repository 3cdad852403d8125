/*
 * Checks flat areas (circle, sector and stripe) by asking whether points near their borders belong
 * to them, along with the angle and segment arithmetic that goes with them. Each table row gives a
 * reason that is printed on failure. Points are pairs on the ground plane, where the second number
 * is z, forward is +y of the pair and rotation runs clockwise in degrees.
 */
namespace Corestone.Runtime.Tests;

public class AreaTests
{
    [Theory]
    [InlineData("on the edge", 0, 0, 2.5f, 1.5f, 2, true)]
    [InlineData("just outside", 0, 0, 2.5f, 1.5f, 2.001f, false)]
    [InlineData("no radius, its own centre", 3, 4, 0, 3, 4, true)]
    public void CircleContains(string why, float centerX, float centerY, float radius, float x, float y, bool expected)
    {
        // The border belongs to the circle: 1.5 and 2 give a distance of exactly 2.5. The same
        // point as a Vector3 puts y into z, and its height of 99 must not matter.
        var circle = new Circle(new(centerX, centerY), radius);
        Assert.True(expected == circle.Contains(new Vector2(x, y)), why);
        Assert.True(expected == circle.Contains(new Vector3(x, 99, y)), $"{why}, at any height");
    }

    [Theory]
    [InlineData("a quarter turn opens towards +x", 60, 90, 5, 0, true)]
    [InlineData("and no longer forward", 60, 90, 0, 5, false)]
    [InlineData("just inside the opening", 90, 0, 4.999f, 5, true)]
    [InlineData("just outside the opening", 90, 0, 5.01f, 5, false)]
    [InlineData("its own centre, however narrow", 0, 0, 0, 0, true)]
    [InlineData("the axis of the narrowest", 0, 0, 0.0005f, 5, true)]
    [InlineData("beside the axis of the narrowest", 0, 0, 0.002f, 5, false)]
    [InlineData("a full circle sees behind itself", 360, 0, 0, -5, true)]
    [InlineData("beyond the radius", 360, 0, 0, 11, false)]
    public void SectorContains(string why, float width, float rotation, float x, float y, bool expected)
    {
        // The forward vector has length 3, so direction must not depend on its length. Width is
        // the whole opening: 90 leaves 45 degrees to each side, so (4.999, 5) is in and (5.01, 5)
        // is out. Even at width 0 a tiny angular tolerance remains.
        var sector = new Sector(Vector2.Zero, 10, width, new(0, 3), rotation);
        Assert.True(expected == sector.Contains(new Vector2(x, y)), why);
    }

    [Theory]
    [InlineData("within the margin at the side", 0, 1, 0, 1.005f, 5, true)]
    [InlineData("within the margin behind the pivot", 0, 1, 0, 0, -0.005f, true)]
    [InlineData("beside it", 0, 1, 0, 1.02f, 5, false)]
    [InlineData("beyond its end", 0, 1, 0, 0, 10.02f, false)]
    [InlineData("runs along +x", 7, 0, 0, 9, 0.9f, true)]
    [InlineData("runs backwards", 0, -1, 0, 0.9f, -9, true)]
    [InlineData("forward +x, turned clockwise, runs along -z", 1, 0, 90, 0, -9, true)]
    [InlineData("and not along +z", 1, 0, 90, 0, 9, false)]
    public void StripeContains(string why, float forwardX, float forwardY, float rotation, float x, float y, bool expected)
    {
        // The stripe starts at the pivot, runs 10 along its direction and is 2 wide, so 1 to each
        // side. A margin of more than 0.005 but less than 0.02 widens its borders.
        var stripe = new Stripe(Vector2.Zero, 10, 2, new(forwardX, forwardY), rotation);
        Assert.True(expected == stripe.Contains(new Vector2(x, y)), why);
    }

    /// <summary>
    /// Positive whole turns stay at 360, while -360 becomes 0. For -1e9 the remainder is -280, and
    /// one turn more gives 80.
    /// </summary>
    [Theory]
    [InlineData(-90, 270)]
    [InlineData(360, 360)]
    [InlineData(720, 360)]
    [InlineData(730, 10)]
    [InlineData(-360, 0)]
    [InlineData(-1e9f, 80)]
    public void DegreesStayWithinOneTurn(float angle, float expected) => Assert.Equal(expected, DegreeUtils.Clamp(angle), 0.001f);

    [Fact]
    public void SegmentsBeginForwardAndGoClockwise()
    {
        var circle = new Circle(new(1, 1), 1);
        Vector2[] expected = [new(1, 2), new(2, 1), new(1, 0), new(0, 1)];
        for (var i = 0; i < 4; i++)
            Assert.True(expected[i].Approximately(circle.CalcPointOnSegment(i, 4), 1e-5f), $"segment {i}");

        // Valid indices run from 0 to 3 here. Only the start of the message is compared, since the
        // exception appends the parameter name and the value to it.
        Assert.StartsWith("Should be greater than or equal to 0", Assert.Throws<ArgumentOutOfRangeException>(() => circle.CalcPointOnSegment(-1, 4)).Message);
        var beyond = Assert.Throws<ArgumentOutOfRangeException>(() => circle.CalcPointOnSegment(4, 4));
        Assert.StartsWith("Should be less than 4", beyond.Message);
        Assert.Equal(("segmentIndex", 4), (beyond.ParamName, beyond.ActualValue));
    }

    [Fact]
    public void AreasNeedADirectionAndCompareApproximately()
    {
        Assert.Equal("Forward vector cannot be zero", Assert.Throws<ArgumentException>(() => new Sector(default, 1, 90, default, 0)).Message);
        Assert.Equal("Forward vector cannot be zero", Assert.Throws<ArgumentException>(() => new Stripe(default, 1, 1, default, 0)).Message);

        var sector = new Sector(new(1, 2), 3, 60, new(0, 1), 90);
        // 90.00001f is the next float above 90, so this pair differs by rounding alone, whereas
        // 0.01 degrees counts as a real difference.
        Assert.Equal(sector, new Sector(new(1, 2), 3, 60, new(0, 1), 90.00001f));
        Assert.NotEqual(sector, new Sector(new(1, 2), 3, 60, new(0, 1), 90.01f));
        Assert.Equal("Center: <1, 2>, Radius: 3, Width: 60, Forward: <0, 1>, Rotation: 90", sector.ToString());
    }
}
