/*
 * Keeps the damage zone ring open under the one unit that the player's own unit targets. A change
 * of target reaches OnTargetChanged, which looks the unit up by its network identifier, and Open
 * moves the ring from the old view to the new one. One set of subscriptions lasts as long as the
 * selector, the other only as long as the current target.
 */
namespace Vortane.Core.Battle.Client;

/// <summary>Opens the ring of the unit that the player aims at, on the player's side.</summary>
public sealed class DamageZonePlayerSelector : IDisposable
{
    private readonly Subscriptions _subscriptions = new(), _targetSubscriptions = new();
    private readonly UnitNetwork _unitNetwork;
    private readonly IReadOnlyObjectCollection<uint, UnitNetwork> _unitNetworks;
    /// <summary>
    /// The view is kept, not the unit: after a change of phase the unit leads to the new view, and
    /// the old ring could not be closed through it.
    /// </summary>
    private DamageZoneView? _currentTarget;

    /// <param name="unitNetwork">The player's own unit.</param>
    public DamageZonePlayerSelector(UnitNetwork unitNetwork, IReadOnlyObjectCollection<uint, UnitNetwork> unitNetworks)
    {
        (_unitNetwork, _unitNetworks) = (unitNetwork, unitNetworks);
        var state = unitNetwork.UnitNetworkState;
        _subscriptions.Add<Action<NetObject?>>(OnTargetChanged, on => state.TargetChanged += on, off => state.TargetChanged -= off);
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
        _targetSubscriptions.Dispose();
    }

    private void OnTargetChanged(NetObject? target)
    {
        // The old target's handler must go first, or its next phase would open the ring of a unit
        // that is no longer aimed at.
        _targetSubscriptions.Dispose();
        if (target is null || !_unitNetworks.TryGet(target.NetId, out var unit))
        {
            Open(null);
            return;
        }

        // In its next phase a boss has another view.
        var state = unit.UnitNetworkState;
        _targetSubscriptions.Add<Action<UnitConfig?, UnitConfig?>>((_, _) => Open(unit), on => state.UnitConfigChanged += on, off => state.UnitConfigChanged -= off);
        Open(unit);
    }

    private void Open(UnitNetwork? target)
    {
        if (_currentTarget.Exists())
        {
            _currentTarget.ResetDamageSource();
            _currentTarget.SetBaseActive(false);
        }

        _currentTarget = target?.View.OrNull()?.DamageZoneView;
        _currentTarget?.SetDamageSource(_unitNetwork);
        _currentTarget?.SetBaseActive(true);
    }
}
