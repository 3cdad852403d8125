/*
 * Shows the icon of the hero's ranged weapon and fills a slider while it is reloaded. Init binds
 * the panel to one unit; from then on each change of the behaviour state stops the running tween,
 * and a reload starts a new one for the time that is left.
 */
namespace Vortane.Core.UI.Hud;

/// <summary>The hero's weapon, with the progress of a reload.</summary>
public sealed class WeaponPanel : SceneComponent
{
    [Authored] private Image[] _gunImages = [];
    [Authored] private Slider _gunImageFiller = null!;

    private readonly Subscriptions _subscriptions = new();
    private UnitNetworkState _unitNetworkState = null!;
    private Tween? _reloadingTween;

    public void Init(UnitNetworkState unitNetworkState)
    {
        _subscriptions.Dispose();
        _unitNetworkState = unitNetworkState;
        // Without a ranged weapon nothing is subscribed, and the images keep their sprites.
        if (unitNetworkState.RangeWeapon is not { } weapon)
            return;
        foreach (var image in _gunImages)
            image.Sprite = weapon.Config?.GetMediumIcon();
        _subscriptions.Add<Action>(OnBehaviourStateChanged, on => unitNetworkState.BehaviourStateChanged += on, off => unitNetworkState.BehaviourStateChanged -= off);
        // The hero may be reloading already.
        OnBehaviourStateChanged();
    }

    protected override void WhenDestroyed() => _subscriptions.Dispose();

    private void OnBehaviourStateChanged()
    {
        // Two tweens at once would both write to the slider.
        _reloadingTween?.Kill();
        if (_unitNetworkState.BehaviourState != BehaviourState.Reload)
            return;
        var filler = _gunImageFiller;
        // With 0.5 s left of 2 s the slider starts at 1 - 0.5 / 2 = 0.75. Without a positive
        // reload time it starts at 0, which avoids a division by zero.
        var left = _unitNetworkState.ReloadLeft;
        // The reload time is read anew, because cards shorten it.
        filler.Value = _unitNetworkState.RangeWeapon is { ReloadSeconds: > 0 } weapon ? 1 - left / weapon.ReloadSeconds : 0;
        _reloadingTween = World.Tweens.To(() => filler.Value, value => filler.Value = value, 1, left, filler);
    }
}
