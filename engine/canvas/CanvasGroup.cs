namespace Engine;

/// <summary>Fades everything from its object down. At alpha 0 it still takes pointers; <see cref="CatchesPointer"/> decides that.</summary>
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

    /// <summary>Off: pointers reach what lies behind.</summary>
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
