/*
 * Builds the helpers for striking targets once and hands them to casters. The constructor takes
 * the damage and healing services from the roster and puts them, with its other dependencies, into
 * a table of handlers by kind of affect. Init then joins the shared finder, applier and calculator
 * with one caster and passes the result to that caster's state.
 */
namespace Vortane.Core.Battle.Impact;

/// <summary>
/// Prepares new casters. One initializer serves the whole battle, on the server, and holds what all casters share.
/// </summary>
public sealed class ImpactStateInitializer
{
    private readonly ObjectFinder<IImpactTarget> _targetFinder;
    private readonly AffectApplier _affectApplier;
    private readonly DurationCalculator _durationCalculator = new();

    public ImpactStateInitializer(
        World world, AreaRandom areaRandom, IServiceRoster serviceRoster, UnitEffectStateFactory effectStateFactory,
        IReadOnlyObjectCommandSenderRepository commandSenderRepository, PlayerCollectionDecorator playerCollection,
        ImpactSpawnAffectSpawnerMediator spawnMediator)
    {
        var (damage, healing) = (serviceRoster.DamageService, serviceRoster.HealingService);
        _targetFinder = new(world);
        // A new kind of affect needs an entry here, or the applier gets no handler for it. Casters
        // share these handlers, so state kept in one would carry over from one caster to another.
        _affectApplier = new(
            new Dictionary<EffectAffectData.AffectType, IAffectHandler>
            {
                [EffectAffectData.AffectType.Stat] = new StatAffectHandler(damage, healing, world.Clock),
                [EffectAffectData.AffectType.Buff] = new BuffAffectHandler(effectStateFactory),
                [EffectAffectData.AffectType.Detonation] = new DetonationAffectHandler(effectStateFactory, damage),
                [EffectAffectData.AffectType.Generation] = new GenerationAffectHandler(areaRandom, commandSenderRepository),
                [EffectAffectData.AffectType.UnitAction] = new UnitActionAffectHandler(damage),
                [EffectAffectData.AffectType.HealPercent] = new HealPercentAffectHandler(healing),
                [EffectAffectData.AffectType.Spawn] = new SpawnAffectHandler(spawnMediator),
            },
            playerCollection);
    }

    public void Init(ImpactState impactState, IImpactSource impactSource) =>
        impactState.Init(new(impactSource, _targetFinder, _affectApplier, _durationCalculator));
}
