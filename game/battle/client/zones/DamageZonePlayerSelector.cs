namespace Vortane.Core.Battle.Client;

/// <summary>Lets the ring of whom the player aims at open on his side.</summary>
public sealed class DamageZonePlayerSelector : IDisposable
{
    private readonly Subscriptions _subscriptions = new();
    private readonly UnitNetwork _unitNetwork;
    private readonly IReadOnlyObjectCollection<uint, UnitNetwork> _unitNetworks;
    private DamageZoneView? _currentTarget;

    /// <param name="unitNetwork">The player's own.</param>
    public DamageZonePlayerSelector(UnitNetwork unitNetwork, IReadOnlyObjectCollection<uint, UnitNetwork> unitNetworks)
    {
        (_unitNetwork, _unitNetworks) = (unitNetwork, unitNetworks);
        var state = unitNetwork.UnitNetworkState;
        _subscriptions.Add<Action<NetObject?>>(OnTargetChanged, on => state.TargetChanged += on, off => state.TargetChanged -= off);
    }

    public void Dispose() => _subscriptions.Dispose();

    private void OnTargetChanged(NetObject? target)
    {
        var view = target is not null && _unitNetworks.TryGet(target.NetId, out var unit) ? unit.View.OrNull()?.DamageZoneView : null;
        if (view == _currentTarget)
            return;
        if (_currentTarget.Exists())
        {
            _currentTarget.ResetDamageSource();
            _currentTarget.SetBaseActive(false);
        }

        _currentTarget = view;
        if (view is null)
            return;
        view.SetDamageSource(_unitNetwork);
        view.SetBaseActive(true);
    }
}
