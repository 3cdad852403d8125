/*
 * Tracks the barrels among a battle's props and restores them on request. OnAdd picks them out of
 * the shared collection and listens for their fall, which puts them into a second set.
 * ResetBarrels needs that set, because a dead prop ignores writes to its Health and has to go
 * through ServerRespawn.
 */
namespace Vortane.Core.Network.Server;

/// <summary>Knows all barrels of a battle, so that they can be put back.</summary>
public sealed class BarrelFacade : IDisposable
{
    private readonly IObjectCollection<uint, ShootingTargetNetwork> _sharedCollection;
    private readonly HashSet<ShootingTargetNetwork> _allBarrels = [];
    private readonly HashSet<ShootingTargetNetwork> _destroyedBarrels = [];

    public BarrelFacade(IObjectCollection<uint, ShootingTargetNetwork> sharedCollection)
    {
        _sharedCollection = sharedCollection;
        _sharedCollection.Added += OnAdd;
        // Props may have been registered before this object was created. Should one be reported
        // twice, _allBarrels.Add returns false and it isn't subscribed again.
        foreach (var prop in _sharedCollection)
            OnAdd(prop);
    }

    /// <summary>Puts the destroyed ones back and gives the others all of their health.</summary>
    public void ResetBarrels()
    {
        // ServerRespawn raises OnRespawn but not OnDeath, so the set isn't changed while it is
        // walked.
        foreach (var barrel in _destroyedBarrels)
            barrel.ServerRespawn();
        _destroyedBarrels.Clear();
        foreach (var barrel in _allBarrels)
            barrel.Health = barrel.MaxHealth;
    }

    public void Dispose()
    {
        _sharedCollection.Added -= OnAdd;
        foreach (var barrel in _allBarrels)
            barrel.OnDeath -= OnDeathBarrel;
        _allBarrels.Clear();
        _destroyedBarrels.Clear();
    }

    private void OnAdd(ShootingTargetNetwork prop)
    {
        if (prop is BarrelNetwork && _allBarrels.Add(prop))
            prop.OnDeath += OnDeathBarrel;
    }

    private void OnDeathBarrel(ShootingTargetNetwork barrel) => _destroyedBarrels.Add(barrel);
}
