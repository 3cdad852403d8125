namespace Vortane.Core.UI.Hud;

/// <inheritdoc cref="ISpecialProgressBarsPanel"/>
public sealed class SpecialProgressBarsPanel : SceneComponent, ISpecialProgressBarsPanel
{
    private readonly Subscriptions _subscriptions = new();

    /// <summary>All that hold the hero. The bar shows the last one.</summary>
    private readonly List<ITrap> _traps = [];

    [Authored] private SpecialProgressBar _stunProgressBar = null!;
    [Authored, Fill(From.Children, inactive: true)] private TrapProgressBar _trapProgressBar = null!;

    /// <summary>In seconds, for a stun without an effect that gives its duration.</summary>
    [Authored] private float _fallbackStunDuration = 3;

    private CancellationTokenSource? _hiding;
    private UnitNetworkEffects? _effects;

    /// <summary>The stun that the bar shows, and its end time when the bar was started.</summary>
    private UnitEffectState? _stun;
    private float _endTime;

    public void SetObservableUnit(UnitNetworkEffects unitNetworkEffects, UnitNetworkState unitNetworkState)
    {
        RemoveObservableUnit();
        _effects = unitNetworkEffects;
        _subscriptions.Add<Action>(
            () => OnBehaviourStateChanged(unitNetworkState.BehaviourState),
            on => unitNetworkState.BehaviourStateChanged += on, off => unitNetworkState.BehaviourStateChanged -= off);
        // On a client the effect arrives after the state that it causes.
        _subscriptions.Add<Action<UnitEffectState>>(
            effect => OnEffectAdded(effect, unitNetworkState.BehaviourState),
            on => unitNetworkEffects.OnAdd += on, off => unitNetworkEffects.OnAdd -= off);
        OnBehaviourStateChanged(unitNetworkState.BehaviourState);
    }

    public void RemoveObservableUnit()
    {
        _subscriptions.Dispose();
        _effects = null;
        _stun = null;
    }

    public void ShowProgressFor(ITrap trap)
    {
        _traps.Add(trap);
        _trapProgressBar.SetTrap(trap);
        _trapProgressBar.Show();
    }

    public void HideProgressFor(ITrap trap)
    {
        _traps.Remove(trap);
        if (_traps.Count > 0)
        {
            _trapProgressBar.SetTrap(_traps[^1]);
            return;
        }

        _trapProgressBar.RemoveTrap();
        _trapProgressBar.Hide(instant: false);
    }

    protected override void WhenCreated()
    {
        _stunProgressBar.SceneObject.Active = false;
        // Players who come back may find their hero in a trap, before they see the panel.
        if (_traps.Count == 0)
            _trapProgressBar.SceneObject.Active = false;
    }

    protected override void Frame()
    {
        // The same effect was given again, so it lasts longer.
        if (_stun is not null && _stun.EndTime != _endTime)
            ShowStun(_stun);
    }

    protected override void WhenDestroyed()
    {
        _hiding?.Cancel();
        _subscriptions.Dispose();
    }

    private void OnBehaviourStateChanged(BehaviourState state)
    {
        if (state == BehaviourState.Stun)
            ShowStun(_effects!.States.FirstOrDefault(effect => effect.Config?.Type == UnitEffectTypes.Stun));
        else if (state == BehaviourState.Dead)
            HideStun(instant: true);
    }

    private void OnEffectAdded(UnitEffectState effect, BehaviourState state)
    {
        if (state == BehaviourState.Stun && effect.Config?.Type == UnitEffectTypes.Stun)
            ShowStun(effect);
    }

    private void ShowStun(UnitEffectState? stun)
    {
        (_stun, _endTime) = (stun, stun?.EndTime ?? 0);
        var duration = stun is null ? _fallbackStunDuration : _effects!.LeftOf(stun);
        _stunProgressBar.Show();
        _stunProgressBar.StartProgress(duration);
        // A new stun ends later than the one before.
        _hiding?.Cancel();
        _hiding = this.After(duration, () => HideStun(instant: false));
    }

    private void HideStun(bool instant)
    {
        _hiding?.Cancel();
        _stun = null;
        _stunProgressBar.Hide(instant);
    }
}
