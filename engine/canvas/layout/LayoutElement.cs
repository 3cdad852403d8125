namespace Engine;

/// <summary>Says how the group above should treat its object.</summary>
public sealed class LayoutElement : SceneComponent
{
    [Authored] private float _preferredWidth = -1;
    [Authored] private float _preferredHeight = -1;
    [Authored] private float _grow;
    [Authored] private bool _ignored;

    /// <summary>Goes before what the content would like; below 0 the content decides.</summary>
    public float PreferredWidth
    {
        get => _preferredWidth;
        set => Set(ref _preferredWidth, value);
    }

    public float PreferredHeight
    {
        get => _preferredHeight;
        set => Set(ref _preferredHeight, value);
    }

    /// <summary>Its share of the room that a row or column has left, or lacks.</summary>
    public float Grow
    {
        get => _grow;
        set => Set(ref _grow, value);
    }

    /// <summary>The group passes it over.</summary>
    public bool Ignored
    {
        get => _ignored;
        set
        {
            _ignored = value;
            Transform.TreeChanged();
        }
    }

    private void Set(ref float field, float value)
    {
        if (field == value)
            return;
        field = value;
        (Transform as UiRect)?.WishChanged();
    }
}
