/*
 * Kills heroes through the damage service, with one damage caster named as the cause. Kill without
 * an argument selects the units that are neither destroyed nor dead; Kill with a unit does not
 * check this.
 */
namespace Vortane.Core.Battle.Server.Activity.Activities.CartEscortActivity;

/// <summary>Kills all heroes who still stand.</summary>
public sealed class PlayerUnitsKiller
{
    private readonly IDamageService _damageService;
    private readonly IDamageCaster _damageCaster;
    private readonly PlayerCollectionDecorator _playerCollection;

    public PlayerUnitsKiller(IDamageService damageService, IDamageCaster damageCaster, PlayerCollectionDecorator playerCollection)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(damageService, nameof(damageService));
        ThrowHelper.ThrowIfArgumentNullOrDefault(damageCaster, nameof(damageCaster));
        (_damageService, _damageCaster, _playerCollection) = (damageService, damageCaster, playerCollection);
    }

    public void Kill()
    {
        // The array is a snapshot, so the loop goes on undisturbed if a death changes the
        // collection.
        foreach (var unit in _playerCollection.Values.Where(unit => !unit.IsDestroyedOrDead).ToArray())
            Kill(unit);
    }

    public void Kill(UnitNetwork unit) => _damageService.KillInstantly(_damageCaster, unit);
}
