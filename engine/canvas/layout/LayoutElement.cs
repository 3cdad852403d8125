namespace Engine;

/// <summary>Settings for the layout group above, for this object.</summary>
public sealed class LayoutElement : SceneComponent
{
    [Authored] private float _preferredWidth = -1;
    [Authored] private float _preferredHeight = -1;
    [Authored] private float _grow;
    [Authored] private bool _ignored;

    /// <summary>Overrides the preferred size of the content; ignored if it is below 0.</summary>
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

    /// <summary>Its share of the space that remains or is missing in a row or column.</summary>
    public float Grow
    {
        get => _grow;
        set => Set(ref _grow, value);
    }

    /// <summary>Whether the layout group skips this object.</summary>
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
        (Transform as UiRect)?.PreferredSizeChanged();
    }
}
