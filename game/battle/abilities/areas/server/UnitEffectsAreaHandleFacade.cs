/*
 * Answers each area command by taking an area from the factory, filling its state and passing it
 * to the base class.
 */
namespace Vortane.Core.Network.Server;

/// <summary>Places the effect areas of a battle.</summary>
public sealed class UnitEffectsAreaHandleFacade : BattleObjectHandleFacade<IUnitEffectsArea>
{
    private readonly UnitEffectsAreaFactory _factory;

    public UnitEffectsAreaHandleFacade(
        ObjectCollectionRepository<IUnitEffectsArea> unitEffectsAreaCollections, UnitEffectsAreaFactory factory,
        IObjectCommandReceiver<UnitEffectsAreaConfig> commands) : base(unitEffectsAreaCollections)
    {
        _factory = factory;
        Answer(commands, CreateUnitEffectsArea);
    }

    public void CreateUnitEffectsArea(UnitEffectsAreaConfig unitEffectsAreaConfig, NetObject unitIdentity, Vector3 position)
    {
        var area = _factory.Create(unitEffectsAreaConfig, unitIdentity, position);
        // The state is filled before Handle, so that the area is handled with its host and config
        // known. The host is recorded even if the config doesn't follow it.
        area.State.HostUnitId = unitIdentity.NetId;
        area.State.Config = unitEffectsAreaConfig;
        Handle(area);
    }
}
