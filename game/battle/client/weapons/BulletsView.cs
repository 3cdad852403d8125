/*
 * Shows a unit's ammunition as a counter, an icon for infinite ammunition or a reload countdown.
 * Init ties it to one unit's state and subscribes to its events; the handlers keep two flags, for
 * reloading and for infinite ammunition, from which ShowParts works out what is visible. Deinit
 * undoes all this, and Init calls it first, so the same view can pass from unit to unit.
 */
using System.Globalization;

namespace Vortane.Core.Battle.Client;

/// <inheritdoc cref="IBulletsView"/>
public sealed class BulletsView : SceneComponent, IBulletsView
{
    [Authored] private Text _bulletsCounterText = null!;
    [Authored] private Image _reloadSpiner = null!;
    [Authored] private Image _infiniteIcon = null!;
    [Authored] private Text _reloadTimer = null!;
    [Authored] private CanvasGroup _canvasGroup = null!;
    [Authored] private Color _highlightColor = Color.White;
    [Authored] private float _highlightScale = 1.3f;
    [Authored] private float _highlightDuration = 0.15f;

    private readonly Subscriptions _subscriptions = new();
    private UnitNetworkState _unitNetworkState = null!;
    private int _maxBulletsValue;
    private Routine? _reloading;
    private Tween? _sequence;
    private bool _isReloading, _isInfiniteAmmo;

    public void Init(UnitNetworkState unitNetworkState)
    {
        Deinit();
        _unitNetworkState = unitNetworkState;
        // Without a weapon nothing is subscribed, and the counter that Deinit has just shown is
        // hidden again.
        if (unitNetworkState.RangeWeapon is not { } weapon)
        {
            _bulletsCounterText.SceneObject.Active = false;
            return;
        }

        _maxBulletsValue = weapon.PatronsCount;
        // Locals, so that each handler is removed from the very object it was added to, whatever
        // the field holds by then.
        var (state, effects) = (unitNetworkState, unitNetworkState.UnitNetwork.UnitNetworkEffects.Params);
        _subscriptions.Add<Action>(UpdateCounter, on => state.PatronsCountChanged += on, off => state.PatronsCountChanged -= off);
        _subscriptions.Add<Action>(OnBehaviourStateChanged, on => state.BehaviourStateChanged += on, off => state.BehaviourStateChanged -= off);
        _subscriptions.Add<Action>(OnEffectParamsChanged, on => effects.Changed += on, off => effects.Changed -= off);
        // Events tell only of later changes, so each handler runs once for the present state.
        UpdateCounter();
        OnEffectParamsChanged();
        // Players who come back may find their hero reloading or down.
        OnBehaviourStateChanged();
    }

    public void Deinit()
    {
        _subscriptions.Dispose();
        StopReloading();
        _isInfiniteAmmo = false;
        // Needed even after StopReloading, which returns early when no reload is shown and would
        // leave the infinite icon on.
        ShowParts();
        _canvasGroup.Alpha = 1;
    }

    protected override void WhenDestroyed() => _subscriptions.Dispose();

    /// <summary>
    /// A negative count is shown as zero: -1 of 30 gives "0/30".
    /// </summary>
    private void UpdateCounter() =>
        _bulletsCounterText.Content = string.Create(CultureInfo.InvariantCulture, $"{Math.Max(_unitNetworkState.PatronsCount, 0)}/{_maxBulletsValue}");

    private void OnBehaviourStateChanged()
    {
        var state = _unitNetworkState.BehaviourState;
        if (state == BehaviourState.Reload)
        {
            // A new reload replaces a running countdown, so that two never write to the same
            // timer.
            _reloading?.Stop();
            _reloading = this.Run(Reload);
        }
        else
        {
            // The state changes just before the countdown ends here.
            var isComplete = _isReloading && state == BehaviourState.None && _unitNetworkState.PatronsCount >= _maxBulletsValue;
            // Clears the reloading flag, so completion has to be worked out before it. A reload
            // broken off at 12 of 30 gets no highlight.
            StopReloading();
            if (isComplete)
                Highlight(_bulletsCounterText);
        }

        _canvasGroup.Alpha = state == BehaviourState.Dead ? 0 : 1;
    }

    private void OnEffectParamsChanged()
    {
        var isInfinite = _unitNetworkState.UnitNetwork.UnitNetworkEffects.Params.InfiniteAmmo;
        // Other effect parameters raise the same event; without this check they would break off a
        // visible countdown.
        if (isInfinite == _isInfiniteAmmo)
            return;
        StopReloading();
        _isInfiniteAmmo = isInfinite;
        ShowParts();
    }

    private void StopReloading()
    {
        if (!_isReloading)
            return;
        _reloading?.Stop();
        // Completed, so that it returns to its original size; if it were only stopped, it would stay larger.
        _sequence?.Complete();
        ShowReloading(false);
    }

    private void ShowReloading(bool isReloading)
    {
        _isReloading = isReloading;
        ShowParts();
    }

    private void ShowParts()
    {
        // The counter gives way to either flag, but the infinite icon doesn't depend on reloading.
        _reloadSpiner.SceneObject.Active = _reloadTimer.SceneObject.Active = _isReloading;
        _infiniteIcon.SceneObject.Active = _isInfiniteAmmo;
        _bulletsCounterText.SceneObject.Active = !_isReloading && !_isInfiniteAmmo;
    }

    private async Task Reload(CancellationToken token)
    {
        ShowReloading(true);
        Highlight(_reloadSpiner);
        // The time left is read once and then counted down by the world's clock. At zero or less
        // the loop is skipped and the counter returns at once.
        for (var left = _unitNetworkState.ReloadLeft; left > 0; left -= World.Clock.Delta)
        {
            _reloadTimer.Content = left.ToString("F2", CultureInfo.InvariantCulture);
            await Wait.NextFrame(token);
        }

        ShowReloading(false);
        Highlight(_bulletsCounterText);
    }

    /// <summary>
    /// Two loops, there and back, end at the original size and colour. Only the latest sequence is
    /// kept for StopReloading to complete.
    /// </summary>
    private void Highlight(Graphic graphic) => _sequence = World.Tweens.Sequence()
        .Join(graphic.Transform.ScaleTo(_highlightScale, _highlightDuration).Looped(2, LoopKind.ThereAndBack))
        .Join(graphic.ColorTo(_highlightColor, _highlightDuration).Looped(2, LoopKind.ThereAndBack));
}
