/*
 * Checks that a SpriteMask's projection from the world into its picture follows its size and
 * scale, even when the mask is scaled flat.
 */
namespace Engine.Tests;

public sealed class SpriteMaskTests
{
    [Theory]
    [InlineData("as it is made", 1, 1, 1, 2)]
    [InlineData("grown", 3, 2, 1, 6)]
    [InlineData("flat, as warnings on the ground are", 3, 2, 0, 6)]
    [InlineData("shrunk to nothing: it covers nothing", 0, 0, 1, 0)]
    public void CoversWhatItsScaleMakesOfItsPicture(string why, float x, float y, float z, float width)
    {
        using var world = new World();
        var mask = new SceneObject(world, "mask").Add<SpriteMask>();
        mask.Sprite = new Sprite(new Texture([], 8, 8));
        mask.Size = new Vector2(2, 4);
        mask.Transform.SetPose(new Vector3(5, 1, -3), Angles.FromEuler(new Vector3(90, 30, 0)));
        // The width is 2 times the scale in x, so 3 gives 6. A depth of 0 must still work,
        // although a full matrix with that scale has no inverse.
        mask.Transform.LocalScale = new Vector3(x, y, z);

        Assert.True(width > 0 == mask.TryProject(out var toPicture), why);
        if (width == 0)
            return;
        // The middle of the right edge must land at (1, 0.5) in the picture, which runs from 0 to
        // 1.
        var right = mask.Transform.Position + mask.Transform.Right * (width / 2);
        Ground.Near(new Vector3(1, 0.5f, 0), Vector3.Transform(right, toPicture), why);
    }
}
