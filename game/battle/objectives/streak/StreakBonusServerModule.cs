/*
 * Decides who gets a bonus. Init stores what is needed, blocks the catcher while the bonus falls
 * and schedules the expiry. From then on, colliders from the catcher pass through OnCaught, which
 * checks the status, records the collector and applies the bonus.
 */
namespace Vortane.Core.Battle.Server.Objects.StreakBonus;

/// <summary>Gives a bonus to the first unit that touches it after it has landed and before its time is over.</summary>
public sealed class StreakBonusServerModule : SceneComponent
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] private ObjectCatcher _catcher = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private StreakBonusBlocker _blocker = null!;

    /// <summary>
    /// Null until Init; OnCaught ignores catches before that.
    /// </summary>
    private IEditableStreakBonusState? _state;
    private IReadOnlyObjectCollection<Collider, UnitNetwork> _units = null!;
    private IBonusService _bonusService = null!;
    private StreakBonusConfig _config = null!;

    public void Init(
        IEditableStreakBonusState state, StreakBonusConfig config, IBonusService bonusService, StreakBonusMechanicSettings mechanicSettings,
        IReadOnlyObjectCollection<Collider, UnitNetwork> units)
    {
        _state = state;
        _config = config;
        _bonusService = bonusService;
        _units = units;
        // This is not awaited, so the lifetime also starts now and includes the fall: a drop of 1
        // s and a lifetime of 10 s leave about 9 s to collect.
        _blocker.BlockFor(mechanicSettings.DropDuration).Forget();
        // Also after it was collected: then it disappears at once.
        this.After((float)mechanicSettings.LifeTime.TotalSeconds, state.SetExpired);
    }

    protected override void WhenEnabled()
    {
        // Objects caught while this component was disabled raised no event here, so they are gone
        // through after subscribing.
        _catcher.Caught.Add(OnCaught);
        foreach (var collider in _catcher.Objects.ToArray())
            OnCaught(collider);
    }

    protected override void WhenDisabled() => _catcher.Caught.Remove(OnCaught);

    private void OnCaught(Collider caughtObj)
    {
        // The first unit wins: its catch changes the status, so a second collider in the same pass
        // is refused. Colliders that belong to no known unit are ignored.
        if (_state is not { Status: StreakBonusStatus.Active } || !_units.TryGet(caughtObj, out var unit))
            return;
        // The status changes before the bonus is applied, so a catch caused by its effects cannot
        // grant it again.
        _state.SetCollected(unit.NetId);
        _bonusService.ApplyBonus(_config, unit.Identity);
    }
}
