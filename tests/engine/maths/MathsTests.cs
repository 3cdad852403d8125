/*
 * Pins down the conventions of the maths helpers: turning directions, order of Euler angles,
 * tolerances, rounding and limits. X is right, Y is up and Z is forward, angles are in degrees,
 * and the cases lean towards the edges where a formula would divide by zero or pick the wrong one
 * of two answers. Most tests call the helpers directly and compare with Close, while exact
 * comparisons mark results that must carry no rounding error.
 */
namespace Engine.Tests;

public sealed class MathsTests
{
    private static readonly Vector3 Right = Vector3.UnitX, Up = Vector3.UnitY, Forward = Vector3.UnitZ;

    private static void Close(Vector3 expected, Vector3 actual, float tolerance = 1e-4f) =>
        Assert.True(Vector3.Distance(expected, actual) <= tolerance, $"expected {expected}, got {actual}");

    /// <summary>
    /// The last two cases fix the order. With (90, 90, 0), up first goes forward by x and then
    /// right by y; with y first it would end up forward.
    /// </summary>
    [Theory]
    [InlineData(0, 90, 0, "forward goes right", 0, 0, 1, 1, 0, 0)]
    [InlineData(90, 0, 0, "forward goes down", 0, 0, 1, 0, -1, 0)]
    [InlineData(0, 0, 90, "right goes up", 1, 0, 0, 0, 1, 0)]
    [InlineData(90, 90, 0, "x comes before y", 0, 1, 0, 1, 0, 0)]
    [InlineData(90, 0, 90, "z comes before x", 1, 0, 0, 0, 0, 1)]
    public void EulerAnglesTurnByZThenXThenY(float x, float y, float z, string why, float a, float b, float c, float d, float e, float f)
    {
        var turned = Vector3.Transform(new(a, b, c), Angles.FromEuler(new(x, y, z)));
        Assert.True(Vector3.Distance(new(d, e, f), turned) < 1e-5f, $"{why}: {turned}");
    }

    /// <summary>
    /// An x beyond 90 reads back as the equal turn 80, 180, 180. At exactly 90 or -90, y and z turn
    /// about the same axis, so z reads 0 and y takes both: 40 - 10 = 30 or 40 + 10 = 50.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 0, 0, 0)]
    [InlineData(10, 200, 300, 10, 200, 300)]
    [InlineData(-30, -90, -1, 330, 270, 359)]
    [InlineData(100, 0, 0, 80, 180, 180)]
    [InlineData(90, 40, 10, 90, 30, 0)]
    [InlineData(-90, 40, 10, 270, 50, 0)]
    public void EulerAnglesReadBackFrom0To360(float x, float y, float z, float readX, float readY, float readZ) =>
        Close(new(readX, readY, readZ), Angles.ToEuler(Angles.FromEuler(new(x, y, z))), 0.02f);

    [Fact]
    public void AnglesStayBelow360()
    {
        // Adding 360 to so small a negative number rounds to exactly 360 in a float, which must
        // become 0 as well.
        Assert.Equal(0, Angles.Wrap(-1e-7f));
        Assert.Equal(0, Angles.Wrap(720));
        Assert.Equal(180, Angles.Difference(0, 180));
        Assert.Equal(-20, Angles.Difference(10, 350));
    }

    [Fact]
    public void SignedAnglesRunCounterClockwiseInAPlaneAndClockwiseAboutUp()
    {
        Assert.Equal(90, Angles.Signed(Vector2.UnitY, -Vector2.UnitX), 3);
        Assert.Equal(180, Angles.Signed(Vector2.UnitY, -Vector2.UnitY), 3);
        Assert.Equal(90, Angles.Signed(Forward, Right, Up), 3);
        Assert.Equal(-90, Angles.Signed(Forward, -Right, Up), 3);
        // The axis lies in the plane of both vectors here, so it gives no sign. The angle must
        // then count as positive and not collapse to 0.
        Assert.Equal(90, Angles.Signed(Forward, Up, Up), 3);
        Assert.Equal(0, Angles.Signed(Forward, Vector3.Zero, Up));
        Assert.Equal(0, Angles.Between(Vector2.Zero, Vector2.UnitY));
    }

    [Fact]
    public void LooksAlongAnyDirectionAndKeepsItsFacingWithoutOne()
    {
        // Up and -Up are the hard cases, since they are parallel to the usual up vector and leave
        // no sideways axis to build from.
        foreach (var direction in new[] { Right, -Forward, Up, -Up, new Vector3(1, 2, -3) })
            Close(direction.Normalized(), Vector3.Transform(Forward, Angles.LookRotation(direction)), 1e-5f);
        var present = Angles.FromEuler(new(0, 50, 0));
        Assert.Equal(present, Angles.LookRotation(Vector3.Zero, present));
    }

    [Fact]
    public void StepsLandExactly()
    {
        // The remaining distance of 0.2 is shorter than the step, so the result must be the target
        // itself. The next line has no distance at all, which must not become a division by zero.
        Assert.Equal(new(1, 2, 3), new Vector3(1, 2, 3.2f).MoveTowards(new(1, 2, 3), 0.3f));
        Assert.Equal(Up, Up.MoveTowards(Up, 0));
        Close(new(0, 0, 2), Vector3.Zero.MoveTowards(new(0, 0, 5), 2));
        Assert.Equal(-1f, 0f.MoveTowards(-5, 1));

        var target = Angles.FromEuler(new(0, 90, 0));
        Assert.Equal(target, Quaternion.Identity.RotateTowards(target, 91));
        Close(new(0, 30, 0), Angles.ToEuler(Quaternion.Identity.RotateTowards(target, 30)), 0.01f);
        // A quaternion and its negative are the same rotation, so this must take the same short
        // way as the line above.
        Close(new(0, 30, 0), Angles.ToEuler(Quaternion.Identity.RotateTowards(-target, 30)), 0.01f);
    }

    [Fact]
    public void PositionsTurnAroundTheOrigin()
    {
        // Direction and length are blended separately: halfway between lengths 2 and 4 is 3, at 45
        // degrees. A share of 7 is held at 1. Parallel, opposite and zero vectors have no usable
        // arc and are blended in a straight line.
        Close(new Vector3(1, 0, 1).Normalized() * 3, (Right * 2).Slerp(Forward * 4, 0.5f));
        Close(Forward * 4, (Right * 2).Slerp(Forward * 4, 7));
        Close(Right * 3, (Right * 2).Slerp(Right * 4, 0.5f));
        Close(Vector3.Zero, Right.Slerp(-Right, 0.5f));
        Close(Right, Vector3.Zero.Slerp(Right * 2, 0.5f));
    }

    [Fact]
    public void NearHasItsOwnToleranceForEachKind()
    {
        // Numbers are compared relative to their size, so 0.9 is little beside a million, yet
        // nothing but 0 is near 0. Vectors have a fixed tolerance of about 1e-5, and a negated
        // quaternion is not near, although it turns the same way.
        Assert.True(1e6f.Near(1e6f + 0.9f));
        Assert.False(1f.Near(1.00001f));
        Assert.True(0f.Near(0));
        Assert.False(0f.Near(1e-30f));
        Assert.True(Up.Near(Up + new Vector3(9e-6f, 0, 0)));
        Assert.False(Up.Near(Up + new Vector3(2e-5f, 0, 0)));
        var turn = Angles.FromEuler(new(0, 50, 0));
        Assert.True(turn.Near(turn));
        Assert.False(turn.Near(-turn));
    }

    [Fact]
    public void CurveGoesThroughItsKeys()
    {
        // The keys are given out of order and must be sorted by time. Outside them the curve holds
        // its first or last value.
        var straight = new Curve(new(1, 0.5f), new(0, 1));
        Assert.Equal(0.75f, straight.At(0.5f), 5);
        Assert.Equal((1f, 0.5f, 1f), (straight.At(-3), straight.At(9), straight.EndTime));
        var empty = new Curve();
        Assert.Equal((0f, 0f), (empty.At(1), empty.EndTime));

        var smooth = new Curve(new(0, 0, Out: 0), new(2, 8, In: 0));
        Assert.Equal(4, smooth.At(1), 5);
        // With flat tangents the curve is 3t² - 2t³. Time 0.5 of 2 is t = 0.25, which gives 0.1875
        // - 0.03125 = 0.15625 of the height 8.
        Assert.Equal(8 * 0.15625f, smooth.At(0.5f), 5);
        // Two keys at the same time make a jump, and at that time the later one counts. Sorting
        // must therefore keep their given order.
        var jump = new Curve(new(0, 0), new(1, 0), new(1, 5), new(2, 5));
        Assert.Equal((0f, 5f), (jump.At(0.999f), jump.At(1)));
    }

    [Fact]
    public void ChanceReachesBothEndsOfNumbersAndOneOfIntegers()
    {
        var random = new RandomSource(7);
        Assert.Equal(3, random.Range(3, 3));
        Assert.Equal(0.1f, random.Range(0.1f, 0.1f));
        var seen = new int[3];
        for (var i = 0; i < 300; i++)
        {
            // The upper end of integers is excluded: a 3 would lie outside the array. Each number
            // is expected about 100 times, and the fixed seed makes the counts below repeatable.
            seen[random.Range(0, 3)]++;
            Assert.InRange(random.Range(0.1f, 0.3f), 0.1f, 0.3f);
            Assert.True(random.InDisc().Length() <= 1 && random.InBall().Length() <= 1);
        }

        Assert.All(seen, count => Assert.InRange(count, 60, 140));
        Assert.Equal(new RandomSource(5).Range(0f, 1f), new RandomSource(5).Range(0f, 1f));
    }

    /// <summary>
    /// Halves are rounded away from zero on both sides, and float and double must agree.
    /// </summary>
    [Theory]
    [InlineData(0.0004, 0)]
    [InlineData(0.0005, 1)]
    [InlineData(-0.0005, -1)]
    [InlineData(1.2344, 1234)]
    [InlineData(3600, 3_600_000)]
    public void SecondsBecomeWholeMilliseconds(double seconds, int milliseconds)
    {
        Assert.Equal(milliseconds * TimeSpan.TicksPerMillisecond, seconds.ToTimeSpan().Ticks);
        Assert.Equal(milliseconds * TimeSpan.TicksPerMillisecond, ((float)seconds).ToTimeSpan().Ticks);
    }

    /// <summary>
    /// The # is optional, letter case does not matter, and six digits get the alpha FF. A sign is
    /// no digit even where the length is right, and unreadable text leaves a colour of zeros.
    /// </summary>
    [Theory]
    [InlineData("FF000080", true, "FF000080")]
    [InlineData("#1a2B3c", true, "1A2B3CFF")]
    [InlineData("12345", false, "00000000")]
    [InlineData("+1234567", false, "00000000")]
    public void ColoursAreEightDigits(string text, bool readable, string written)
    {
        Assert.Equal(readable, Color.TryParse(text, out var color));
        Assert.Equal(written, color.ToHex());
    }
}
