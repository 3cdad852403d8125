namespace Vortane.Core.Battle.Server.Systems.UnitEffect;

/// <summary>Makes what acts for a status effect.</summary>
public sealed class UnitEffectModelFactory(
    BulletProcessors bulletProcessors,
    IDamageService damageService,
    ObjectCollectionRepository<UnitNetwork> unitCollections,
    UnitEffectStateFactory factory)
{
    private readonly BulletProcessors _bulletProcessors = bulletProcessors;
    private readonly IDamageService _damageService = damageService;
    private readonly ObjectCollectionRepository<UnitNetwork> _unitCollections = unitCollections;
    private readonly UnitEffectStateFactory _factory = factory;
}
