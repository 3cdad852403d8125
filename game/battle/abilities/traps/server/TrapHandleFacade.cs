/*
 * Answers the command to create a trap: it looks up the unit, takes a trap from the factory and
 * gives both to a new handler, whose events spawn and withdraw the trap.
 */
namespace Vortane.Core.Network.Server;

/// <summary>Places the traps of a battle, each round the unit that it holds.</summary>
public sealed class TrapHandleFacade : BattleObjectHandleFacade<ITrap>
{
    private readonly IReadOnlyObjectCollection<uint, UnitNetwork> _units;
    private readonly TrapHandlerFactory _handlerFactory;
    private readonly TrapFactory _factory;

    public TrapHandleFacade(
        IReadOnlyObjectCollection<uint, UnitNetwork> units, ObjectCollectionRepository<ITrap> trapCollections, TrapHandlerFactory handlerFactory,
        TrapFactory factory, IObjectCommandReceiver<ITrap> commands) : base(trapCollections)
    {
        (_units, _handlerFactory, _factory) = (units, handlerFactory, factory);
        Answer(commands, CreateTrap);
    }

    public void CreateTrap(ITrap template, NetObject? unitIdentity, Vector3 position)
    {
        // Checked before a trap is taken from its pool, so an unknown unit uses none up.
        if (!unitIdentity.Exists() || !_units.TryGet(unitIdentity.NetId, out var unit))
            return;
        var handler = _handlerFactory.Create(_factory.Create(template, position));
        // StartHandling raises HandlingStarted before it returns, so a later subscription would
        // miss it.
        handler.HandlingStarted += Spawn;
        handler.HandlingStopped += Withdraw;
        handler.StartHandling(unit);
    }
}
