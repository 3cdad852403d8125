namespace Engine;

/// <summary>
/// Clips sprites to the shape of another one. It applies to those with a sorting order above <see cref="From"/> and up
/// to <see cref="To"/>, or to all if there is no range.
/// </summary>
public sealed class SpriteMask : SceneComponent, Roll<SpriteMask>.IMember
{
    [Authored] private Sprite? _sprite;
    [Authored] private Vector2 _size = Vector2.One;
    [Authored] private int? _from;
    [Authored] private int? _to;

    int Roll<SpriteMask>.IMember.Place { get; set; }

    public Sprite? Sprite
    {
        get => _sprite;
        set => _sprite = value;
    }

    public Vector2 Size
    {
        get => _size;
        set => _size = value;
    }

    public int? From
    {
        get => _from;
        set => _from = value;
    }

    public int? To
    {
        get => _to;
        set => _to = value;
    }

    public bool ActsOn(int sortingOrder) => (From is null || sortingOrder > From) && (To is null || sortingOrder <= To);

    /// <summary>
    /// Gives the matrix from the world to the picture of the mask, whose corners are 0 and 1. The depth of the object
    /// doesn't matter; it can be flat.
    /// </summary>
    /// <returns>False if it covers nothing, because it has no picture or a size of 0.</returns>
    public bool TryProject(out Matrix4x4 toPicture)
    {
        toPicture = default;
        var size = Size * new Vector2(Transform.WorldScale.X, Transform.WorldScale.Y);
        if (Sprite is null || Math.Abs(size.X) < 1e-5f || Math.Abs(size.Y) < 1e-5f)
            return false;
        toPicture = Matrix4x4.CreateTranslation(-Transform.Position) * Matrix4x4.CreateFromQuaternion(Quaternion.Inverse(Transform.Rotation))
            * Matrix4x4.CreateScale(1 / size.X, 1 / size.Y, 1) * Matrix4x4.CreateTranslation(Sprite.Pivot.X, Sprite.Pivot.Y, 0);
        return true;
    }

    protected override void WhenEnabled() => World.Visuals.MaskRoll.Add(this);

    protected override void WhenDisabled() => World.Visuals.MaskRoll.Remove(this);
}
