namespace Vortane.Infrastructure;

/// <summary>Finds a camera by a rule that content sets. It searches again after that camera was destroyed.</summary>
public sealed class CameraProvider : SceneComponent
{
    [Authored] private Type _providingType;
    [Authored] private Camera? _serializeCamera;
    [Authored] private string _cameraObjectTag = "";
    [Authored] private string _cameraObjectName = "";
    private Camera? _camera;

    public enum Type
    {
        Main = 0,
        Current = 1,
        Method = 2,
        Inject = 3,
        Serialize = 4,
        Tag = 5,
        Name = 6,
    }

    /// <summary>Null if the rule finds none. Several cameras with the same tag or name are an error.</summary>
    public Camera? Camera => _camera = _camera.OrNull() ?? Find();

    /// <summary>Has an effect only where the rule is <see cref="Type.Method"/>.</summary>
    public void SetCamera(Camera? camera)
    {
        if (_providingType == Type.Method)
            _camera = camera;
    }

    [Inject]
    public void ComponentConstructor(Camera? camera)
    {
        if (_providingType == Type.Inject)
            _camera = camera;
    }

    private Camera? Find() => _providingType switch
    {
        Type.Main => World.Cameras.Main,
        Type.Current => World.Cameras.Current,
        Type.Serialize => _serializeCamera.OrNull(),
        Type.Tag => World.Cameras.All.SingleOrDefault(camera => camera.Exists() && camera.SceneObject.Tag == _cameraObjectTag),
        Type.Name => World.Cameras.All.SingleOrDefault(camera => camera.Exists() && camera.SceneObject.Name == _cameraObjectName),
        _ => null,
    };
}
