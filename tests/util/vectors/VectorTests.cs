/*
 * Checks turning, directions and tolerances of vectors, and a few helpers for colours, rectangles
 * and layers. Turns computes each result beforehand and lifts flat vectors into 3D with InsertZ,
 * so that one theory can compare them all.
 */
using Engine;

namespace Corestone.Runtime.Tests;

public class VectorTests
{
    /// <summary>
    /// For the last case, the offset from the pivot is (1, 0, 0); 90 degrees turn it to (0, 0, -1),
    /// which gives (1, 3, 0).
    /// </summary>
    public static TheoryData<string, Vector3, Vector3> Turns => new()
    {
        { "on the ground, clockwise", new Vector3(0, 5, 1).RotateY(90), new(1, 5, 0) },
        { "the flat one, counter-clockwise", new Vector2(1, 0).Rotate(90).InsertZ(0), new(0, 1, 0) },
        { "the flat one about a pivot", new Vector2(2, 0).Rotate(new Vector2(1, 0), 90).InsertZ(0), new(1, 1, 0) },
        { "about a vertical line, keeping its height", new Vector3(2, 3, 0).RotateYAroundPivot(new(1, 0, 0), 180), new(0, 3, 0) },
        { "about a point", new Vector3(2, 3, 1).RotateAroundPivot(new(1, 3, 1), new Vector3(0, 90, 0)), new(1, 3, 0) },
    };

    [Theory]
    [MemberData(nameof(Turns))]
    public void Turn(string why, Vector3 turned, Vector3 expected) => Assert.True(expected.Approximately(turned, 1e-5f), $"{why}: {turned}");

    /// <summary>
    /// A distance of 1e-6 counts as none, while 1e-4 already gives a direction of length 1.
    /// </summary>
    [Fact]
    public void DirectionBetweenPracticallyOnePointIsZero()
    {
        Assert.Equal(Vector3.Zero, Vector3.Zero.DirectionTo(new(1e-6f, 0, 0)));
        Assert.Equal(1, Vector3.Zero.DirectionTo(new(1e-4f, 0, 0)).Length(), 1e-5f);
        Assert.Equal(Vector2.Zero, Vector2.Zero.DirectionTo(new(1e-6f, 0)));
    }

    [Fact]
    public void ToleranceOfEachComponentIsIncluded()
    {
        Assert.True(Vector2.Zero.Approximately(new(0.1f, 0.1f), 0.1f));
        Assert.False(Vector2.Zero.Approximately(new(0.1f, 0.1f), 0.09f));
        // Only z exceeds its own tolerance, and that is enough.
        Assert.False(Vector3.Zero.Approximately(new(0, 0, 0.1f), new Vector3(1, 1, 0.09f)));
    }

    [Fact]
    public void ColoursRectanglesAndLayers()
    {
        Assert.Equal("<color=#FF0000FF>gone</color>", new Color(1, 0, 0).ToLogMessage("gone"));
        // 0.2 * 255 is 51, hex 33; the alpha of 127.5 is rounded up to 128, hex 80.
        Assert.Equal("00336680", new Color(0, 0.2f, 0.4f).SetAlpha(0.5f).ToHtml());
        // The rectangle's position of 90 plays no part: the limits are half its size around zero,
        // 5 and 2.
        Assert.Equal(new Vector2(5, -2), new Rect(90, 90, 10, 4).ClampPosition(new(7, -3)));
        Assert.True(new LayerMask(1 << 8).HasLayer(8));
        Assert.False(new LayerMask(1 << 8).HasLayer(9));
    }
}
