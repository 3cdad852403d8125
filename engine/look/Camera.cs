namespace Engine;

/// <summary>
/// A camera that faces its object's forward direction. Screen positions are in pixels from the lower left corner. Its
/// matrices are left-handed, with depths from 0 to 1.
/// </summary>
public sealed class Camera : SceneComponent
{
    public const string MainTag = "MainCamera";

    [Authored] private float _fieldOfView = 60;
    [Authored] private float _orthographicSize;
    [Authored] private float _near = 0.1f;
    [Authored] private float _far = 300;
    [Authored] private LayerMask _layers = LayerMask.All;
    [Authored] private int _order;

    /// <summary>The vertical angle, in degrees.</summary>
    public float FieldOfView
    {
        get => _fieldOfView;
        set => _fieldOfView = value;
    }

    /// <summary>Half the height of the visible area, in units. Above 0, there is no perspective.</summary>
    public float OrthographicSize
    {
        get => _orthographicSize;
        set => _orthographicSize = value;
    }

    public float Near
    {
        get => _near;
        set => _near = value;
    }

    public float Far
    {
        get => _far;
        set => _far = value;
    }

    /// <summary>The layers that it draws.</summary>
    public LayerMask Layers
    {
        get => _layers;
        set => _layers = value;
    }

    /// <summary>Cameras with lower numbers are drawn first.</summary>
    public int Order
    {
        get => _order;
        set => _order = value;
    }

    /// <summary>The cameras that are drawn on top of this one.</summary>
    public List<Camera> Overlays { get; } = [];

    public int PixelWidth => World.Device.Width;

    public int PixelHeight => World.Device.Height;

    private float Aspect => PixelHeight > 0 ? (float)PixelWidth / PixelHeight : 1;

    public Matrix4x4 View
    {
        get
        {
            var rotation = Quaternion.Inverse(Transform.Rotation);
            var view = Matrix4x4.CreateFromQuaternion(rotation);
            view.Translation = Vector3.Transform(-Transform.Position, rotation);
            return view;
        }
    }

    public Matrix4x4 Projection => OrthographicSize > 0
        ? Matrix4x4.CreateOrthographicLeftHanded(2 * OrthographicSize * Aspect, 2 * OrthographicSize, Near, Far)
        : Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(FieldOfView * MathF.PI / 180, Aspect, Near, Far);

    /// <summary>
    /// Converts a point to pixels, with its distance in front of the camera as z. For points behind the camera, z is
    /// negative, and x and y are mirrored.
    /// </summary>
    public Vector3 ToScreen(Vector3 world)
    {
        var viewport = ToViewport(world);
        return new Vector3(viewport.X * PixelWidth, viewport.Y * PixelHeight, viewport.Z);
    }

    /// <summary>Like <see cref="ToScreen"/>, but x and y are from 0 to 1.</summary>
    public Vector3 ToViewport(Vector3 world)
    {
        var local = Transform.PointToLocalUnscaled(world);
        if (OrthographicSize > 0)
            return new Vector3(local.X / (2 * OrthographicSize * Aspect) + 0.5f, local.Y / (2 * OrthographicSize) + 0.5f, local.Z);
        // For points in the camera's plane this avoids a division by zero, and gives a point far away.
        var depth = MathF.Abs(local.Z) < 1e-5f ? 1e-5f : local.Z;
        var scale = 1 / (2 * MathF.Tan(FieldOfView * MathF.PI / 360) * depth);
        return new Vector3(local.X * scale / Aspect + 0.5f, local.Y * scale + 0.5f, local.Z);
    }

    public Vector2 FromViewport(Vector2 viewport) => viewport * new Vector2(PixelWidth, PixelHeight);

    /// <summary>The ray from the camera into the scene, through a pixel.</summary>
    public (Vector3 Origin, Vector3 Direction) RayThrough(Vector2 pixel)
    {
        var x = (pixel.X / PixelWidth - 0.5f) * 2 * Aspect;
        var y = (pixel.Y / PixelHeight - 0.5f) * 2;
        if (OrthographicSize > 0)
            return (Transform.Position + Transform.Right * (x * OrthographicSize) + Transform.Up * (y * OrthographicSize), Transform.Forward);
        var height = MathF.Tan(FieldOfView * MathF.PI / 360);
        var direction = Transform.Forward + Transform.Right * (x * height) + Transform.Up * (y * height);
        return (Transform.Position, Vector3.Normalize(direction));
    }

    protected override void WhenEnabled() => World.Cameras.Add(this);

    protected override void WhenDisabled() => World.Cameras.Remove(this);
}
