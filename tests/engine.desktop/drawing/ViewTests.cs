/*
 * Checks that a view judges a box by its whole extent and not by its centre.
 */
namespace Engine.Desktop.Tests;

public class ViewTests
{
    /// <summary>
    /// The cases come in pairs with the same centre. At z = -9 a depth of 20 reaches from -19 to 1,
    /// past the eye, while a depth of 1 stays behind it. At x = 28 a width of 40 begins at 8,
    /// inside the view.
    /// </summary>
    [Theory]
    [InlineData("a wall from behind the eye to before it", 1, 20, 0, -9, true)]
    [InlineData("a beam from beside the view into it", 40, 1, 28, 10, true)]
    [InlineData("behind the eye", 1, 1, 0, -9, false)]
    [InlineData("beside the view", 1, 1, 28, 10, false)]
    public void SeesWhatReachesIntoIt(string what, float width, float depth, float x, float z, bool isSeen)
    {
        using var world = new World();
        var view = new View(new SceneObject(world, "Camera").Add<Camera>());
        var cube = new Bounds(new Vector3(-0.5f), new Vector3(0.5f));
        Assert.True(isSeen == view.Sees(cube, Matrix4x4.CreateScale(width, 1, depth) * Matrix4x4.CreateTranslation(x, 0, z)), what);
    }
}
