/*
 * Builds the object for one streak bonus from a config and the object that it comes from. Create
 * picks a place around the source, instantiates the core template there, fills its state and hangs
 * the config's module under it. The result is placed and initialised but not yet spawned;
 * StreakBonusMediator spawns it and keeps track of it.
 */
namespace Vortane.Core.Network.Server;

/// <summary>Makes a streak's bonus near the robot that fell last.</summary>
public sealed class StreakBonusFactory(
    AreaRandom areaRandom, IBonusService bonusService, ITemplateFactory templateFactory, StreakBonusCoreObject coreTemplate,
    StreakBonusMechanicSettings mechanicSettings, ServerModuleTemplateRepository moduleRepository,
    IReadOnlyObjectCollection<Collider, UnitNetwork> units)
{
    private const int MaxTries = 10;

    public StreakBonusCoreObject Create(StreakBonusConfig bonusConfig, NetObject source)
    {
        var position = GeneratePosition(source.Transform.Position, mechanicSettings.DropRadius);
        var bonus = templateFactory.Instantiate(coreTemplate);
        bonus.Transform.Position = position;
        // The state gets its ids first, because the module is initialised with this same state two
        // lines further down.
        bonus.State.Init(source.NetId, bonusConfig.Id);
        var module = templateFactory.Instantiate(moduleRepository[bonusConfig], bonus.Transform);
        module.Init(bonus.State, bonusConfig, bonusService, mechanicSettings, units);
        return bonus;
    }

    /// <summary>If no place is free, the last one that was tried is used.</summary>
    private Vector3 GeneratePosition(Vector3 basePosition, float dropRadius)
    {
        // This start value is only a placeholder: as MaxTries is 10, the loop replaces it at least
        // once.
        var position = basePosition;
        for (var i = 0; i < MaxTries; i++)
        {
            position = areaRandom.SphereY(basePosition, dropRadius);
            if (PositionHelper.IsValidToSpawn(position))
                break;
        }

        return position;
    }
}
