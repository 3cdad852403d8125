namespace Vortane.Core.Network.Shared;

/// <summary>What every unit and networked object of a battle may need, on any side.</summary>
public sealed record SharedDependencies(
    ITemplateFactory TemplateFactory,
    SimulationTime SimulationTime,
    AimTargetFinder AimTargetFinder,
    ObjectCollectionRepository<UnitNetwork> UnitCollections,
    ObjectCollectionRepository<ShootingTargetNetwork> ShootingTargetCollections,
    AimTargetNetIdCollection AimTargetNetIdCollection,
    AimTargetColliderCollection AimTargetColliderCollection,
    BulletProcessors BulletProcessors,
    IServiceRoster ServiceRoster);
