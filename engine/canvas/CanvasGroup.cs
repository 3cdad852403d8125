namespace Engine;

/// <summary>
/// Sets the opacity of its object and everything below it. Objects with alpha 0 still receive pointers, unless
/// <see cref="CatchesPointer"/> is off.
/// </summary>
public sealed class CanvasGroup : SceneComponent, IClipLook
{
    [Authored] private float _alpha = 1;
    [Authored] private bool _catchesPointer = true;

    /// <summary>Multiplied with the alphas of the groups above.</summary>
    public float Alpha
    {
        get => _alpha;
        set
        {
            if (_alpha == value)
                return;
            _alpha = value;
            (Transform as UiRect)?.Redraw();
        }
    }

    /// <summary>If it is off, pointers reach the elements behind.</summary>
    public bool CatchesPointer
    {
        get => _catchesPointer;
        set
        {
            _catchesPointer = value;
            (Transform as UiRect)?.Redraw();
        }
    }

    void IClipLook.SetClipColor(Vector3 color) { }

    void IClipLook.SetClipAlpha(float alpha) => Alpha = alpha;
}
