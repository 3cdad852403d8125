/*
 * Picks the model class for an effect state by the type in its config, and hands over only the
 * collaborators which that class needs. A state without a config, or with a type not listed, gets
 * the base model.
 */
namespace Vortane.Core.Battle.Server.Systems.UnitEffect;

/// <summary>Makes the models of status effects. Most kinds only change the unit's parameters and expire.</summary>
public sealed class UnitEffectModelFactory(
    BulletProcessors bulletProcessors,
    IDamageService damageService,
    ObjectCollectionRepository<UnitNetwork> unitCollections,
    UnitEffectStateFactory factory)
{
    /// <summary>
    /// The model is returned unstarted: UnitEffectsController calls Start, ticks it, and disposes
    /// it when the effect leaves the unit.
    /// </summary>
    public UnitEffectModel Create(UnitEffectState state, UnitNetwork unit) => state.Config?.Type switch
    {
        UnitEffectTypes.Aggro => new UnitAgroEffectModel(state),
        UnitEffectTypes.Stun => new UnitStunEffectModel(state, unit),
        UnitEffectTypes.DisableEnergyAccumulation => new UnitDisableEnergyAccumulationEffectModel(state, unit),
        UnitEffectTypes.IgnoreEnemyDamageZone => new UnitIgnoreEnemyDamageZoneEffectModel(state, unit),
        UnitEffectTypes.InfiniteAmmo => new UnitInfiniteAmmoEffectModel(state, unit),
        UnitEffectTypes.InflictDamage => new UnitInflictDamageEffectModel(state, unit, damageService),
        UnitEffectTypes.BulletArea => new UnitBulletAreaEffectModel(state, unit, bulletProcessors, unitCollections.Get<Collider>(), factory),
        _ => new UnitEffectModel(state),
    };
}
