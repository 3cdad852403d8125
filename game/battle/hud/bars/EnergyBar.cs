namespace Vortane.Core.UI;

/// <summary>An energy bar that pulses once when it is full, and then glows.</summary>
public sealed class EnergyBar : SceneComponent
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] private Bar? _bar;
    [Authored] private SceneObject? _glow;
    [Authored] private float _animationScale = 1;

    /// <summary>Seconds in one direction.</summary>
    [Authored] private float _animationDuration;

    private Tween? _tweener;

    public void SetCurrent(float current)
    {
        if (_bar is null || _glow is null)
            return;
        _bar.SetCurrent(current);
        UpdateGlow(_bar, _glow);
    }

    /// <summary>Sets the value without the glow.</summary>
    public void Set(float current, float max) => _bar?.Set(current, max);

    private void UpdateGlow(Bar bar, SceneObject glow)
    {
        var isFull = bar.Current.Near(bar.Max);
        if (isFull == glow.Active)
            return;
        glow.Active = isFull;
        _tweener?.Complete();
        _tweener = isFull ? Transform.ScaleTo(new Vector3(_animationScale), _animationDuration).Looped(2, LoopKind.ThereAndBack) : null;
    }
}
