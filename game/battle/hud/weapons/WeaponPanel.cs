namespace Vortane.Core.UI.Hud;

/// <summary>The hero's weapon, with the progress of a reload.</summary>
public sealed class WeaponPanel : SceneComponent
{
    [Authored] private Image[] _gunImages = [];
    [Authored] private Slider _gunImageFiller = null!;

    private readonly Subscriptions _subscriptions = new();
    private UnitNetworkState _unitNetworkState = null!;
    private float _weaponReloadingDuration = 1;
    private Tween? _reloadingTween;

    public void Init(UnitNetworkState unitNetworkState)
    {
        _subscriptions.Dispose();
        _unitNetworkState = unitNetworkState;
        if (unitNetworkState.RangeWeapon is not { } weapon)
            return;
        _weaponReloadingDuration = weapon.ReloadSeconds;
        foreach (var image in _gunImages)
            image.Sprite = weapon.Config?.GetMediumIcon();
        _subscriptions.Add<Action>(OnBehaviourStateChanged, on => unitNetworkState.BehaviourStateChanged += on, off => unitNetworkState.BehaviourStateChanged -= off);
    }

    protected override void WhenDestroyed() => _subscriptions.Dispose();

    private void OnBehaviourStateChanged()
    {
        _reloadingTween?.Kill();
        if (_unitNetworkState.BehaviourState != BehaviourState.Reload)
            return;
        var filler = _gunImageFiller;
        var left = _unitNetworkState.ReloadLeft;
        filler.Value = 1 - left / _weaponReloadingDuration;
        _reloadingTween = World.Tweens.To(() => filler.Value, value => filler.Value = value, 1, left, filler);
    }
}
