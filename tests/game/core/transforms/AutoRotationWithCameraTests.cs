/*
 * Exercises, in a world of its own per test, how a label turns with the camera and how changes of
 * a transform are reported. Labels are loaded from JSON through Load, then driven tick by tick;
 * cameras are added and destroyed in between. The last theory builds its observables directly and
 * counts their calls.
 */
namespace Vortane.Infrastructure.Tests;

public sealed class AutoRotationWithCameraTests : IDisposable
{
    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    [Fact]
    public void LabelFacesWhicheverCameraThereIs()
    {
        var label = Load("""{ "type": "RotationObservable" }, { "type": "IgnoreEulerAnglesFilter", "y": true }""");
        // No camera exists yet, so the loaded rotation must stay as it is.
        _world.Tick(0.1f);
        Assert.Equal(30, label.EulerAngles.Y, 0.1f);
        Assert.Equal(0, label.EulerAngles.X, 0.1f);

        // Pitch 40 is taken over, but yaw 100 is not: the filter on y leaves the label its loaded
        // 30.
        var camera = AddCamera(40);
        _world.Tick(0.1f);
        AssertAngles(40, 30, 0, label);

        // A rotation written from outside lasts until the next tick, and Y returns to 30, not 60.
        label.EulerAngles = new Vector3(5, 60, 5);
        _world.Tick(0.1f);
        AssertAngles(40, 30, 0, label);

        camera.Transform.EulerAngles = new Vector3(50, 200, 10);
        _world.Tick(0.1f);
        AssertAngles(50, 30, 10, label);

        camera.SceneObject.Destroy();
        // This tick runs without a camera, before another one is found.
        _world.Tick(0.1f);
        AddCamera(20);
        _world.Tick(0.1f);
        AssertAngles(20, 30, 0, label);
    }

    [Theory]
    [InlineData("""{ "type": "IgnoreEulerAnglesFilter" }""", "No observables")]
    [InlineData("""{ "type": "RotationObservable" }""", "Duplicate observables", """, "observables": ["#:RotationObservable", "#:RotationObservable"]""")]
    public void ContentNeedsObservablesOnceEach(string others, string error, string fields = "") =>
        Assert.Contains(error, Assert.Throws<ContentException>(() => Load(others, fields)).Message);

    [Theory]
    [InlineData("moved by a hair", 0.000001f, 0, 1, 0)]
    [InlineData("moved, turned and grown", 0.01f, 1, 2, 3)]
    [InlineData("only turned", 0, 1, 1, 1)]
    public void ChangesAreToldOnce(string why, float x, float yaw, float scale, int expected)
    {
        var watched = new SceneObject(_world, "watched");
        var told = 0;
        foreach (SceneObservable observable in new SceneObservable[] { watched.Add<PositionObservable>(), watched.Add<RotationObservable>(), watched.Add<ScaleObservable>() })
            observable.Changed.Add(() => told++);
        watched.Transform.LocalPosition = new Vector3(x, 0, 0);
        watched.Transform.LocalEulerAngles = new Vector3(0, yaw, 0);
        watched.Transform.LocalScale = new Vector3(scale);
        // Three ticks, so that a change reported again on a later tick would raise the count.
        _world.RunTicks(3);
        Assert.True(expected == told, $"{why}: {told}");
    }

    private static void AssertAngles(float x, float y, float z, Transform label) =>
        Assert.True(Vector3.Distance(new Vector3(x, y, z), label.EulerAngles) < 0.1f, $"{label.EulerAngles}");

    private Camera AddCamera(float pitch)
    {
        var camera = new SceneObject(_world, "camera") { Tag = Camera.MainTag }.Add<Camera>();
        camera.Transform.EulerAngles = new Vector3(pitch, 100, 0);
        return camera;
    }

    /// <summary>
    /// The fields go inside the rotation component, the others after CameraProvider.
    /// </summary>
    private Transform Load(string others, string fields = "") => _world.Stand<AutoRotationWithCamera>($$"""
        { "rotation": [0, 30, 0], "components": [ { "type": "AutoRotationWithCamera"{{fields}} }, { "type": "CameraProvider" }, {{others}} ] }
        """).Transform;
}
