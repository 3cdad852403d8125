/*
 * Checks that the ways of a Camera between world, viewport and screen agree with each other, and
 * that the world finds its main camera. Each test gets a fresh world with one tagged camera at the
 * origin, looking along positive Z with a field of view of 90 degrees.
 */
namespace Engine.Tests;

public sealed class CameraTests : IDisposable
{
    private readonly World _world = new();
    private readonly Camera _camera;

    public CameraTests()
    {
        _camera = new SceneObject(_world, "camera") { Tag = Camera.MainTag }.Add<Camera>();
        _camera.FieldOfView = 90;
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// At 90 degrees, half the height of the view equals the depth, so on a screen of 1920 by 1080
    /// the point (5, 5, 5) lies 5 / 5 * 540 pixels right of and above the centre: 1500, 1080.
    /// Behind the camera the division by -5 mirrors it to 960 - 540 = 420.
    /// </summary>
    [Theory]
    [InlineData("straight ahead", 0, 0, 5, 960, 540, 5)]
    [InlineData("right and up", 5, 5, 5, 1500, 1080, 5)]
    [InlineData("behind: negative depth, mirrored", 5, 0, -5, 420, 540, -5)]
    public void ToScreen(string why, float x, float y, float z, float left, float up, float depth)
    {
        var seen = _camera.ToScreen(new Vector3(x, y, z));
        Assert.True((seen - new Vector3(left, up, depth)).Length() < 0.01f, $"{why}: {seen}");
    }

    [Fact]
    public void OnTheCamerasOwnPlaneNumbersStayFinite()
    {
        // The depth is 0 here, and a plain division by it would give infinity.
        var seen = _camera.ToScreen(new Vector3(1, 0, 0));
        Assert.True(float.IsFinite(seen.X) && float.IsFinite(seen.Y));
    }

    [Fact]
    public void MatricesAgreeWithTheScreenAndTheRayLeadsBack()
    {
        _camera.Transform.Position = new Vector3(3, 4, -2);
        _camera.Transform.Rotation = Quaternion.CreateFromYawPitchRoll(0.4f, 0.5f, 0);
        var point = _camera.Transform.PointToWorld(new Vector3(1, -2, 9));
        // Vectors are rows, so the view comes before the projection. Dividing by W gives -1 to 1,
        // and halving and adding 0.5 gives the viewport's 0 to 1.
        var clip = Vector4.Transform(new Vector4(point, 1), _camera.View * _camera.Projection);
        var seen = _camera.ToViewport(point);
        Assert.Equal(seen.X, clip.X / clip.W / 2 + 0.5f, 1e-4f);
        Assert.Equal(seen.Y, clip.Y / clip.W / 2 + 0.5f, 1e-4f);
        var (origin, direction) = _camera.RayThrough(_camera.FromViewport(new Vector2(seen.X, seen.Y)));
        // The cross product of two unit vectors is as long as the sine of the angle between them,
        // so it is near 0 if the ray runs through the point.
        Assert.True(Vector3.Cross(Vector3.Normalize(point - origin), direction).Length() < 1e-3f);
    }

    [Fact]
    public void MainOneIsFoundByItsTagWhileItWorks()
    {
        Assert.Same(_camera, _world.Cameras.Main);
        _camera.SceneObject.Active = false;
        Assert.Null(_world.Cameras.Main);
    }
}
