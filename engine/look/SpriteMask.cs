namespace Engine;

/// <summary>
/// Cuts sprites by the shape of another. It acts on those whose sorting order lies above <see cref="From"/> and up
/// to <see cref="To"/>; without a range on all.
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

    protected override void WhenEnabled() => World.Visuals.MaskRoll.Add(this);

    protected override void WhenDisabled() => World.Visuals.MaskRoll.Remove(this);
}
