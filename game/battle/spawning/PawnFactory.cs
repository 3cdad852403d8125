/*
 * Copies the pawn template at the requested pose and prepares the copy in a fixed order: server
 * data, state machine handler, impact state. BotFactory and PlayerFactory both make their units
 * through it. It neither spawns nor registers them, which UnitSpawnFacade does afterwards.
 */
namespace Vortane.Core.Network.Server;

/// <summary>Makes every unit of a battle, ready to be spawned.</summary>
public sealed class PawnFactory
{
    private readonly UnitNetwork _pawnTemplate;
    private readonly ITemplateFactory _templateFactory;
    private readonly IPawnStateMachineHandlerFactory _smHandlerFactory;
    private readonly ImpactStateInitializer _impactStateInitializer;

    public PawnFactory(
        UnitNetwork pawnTemplate, ITemplateFactory templateFactory, IPawnStateMachineHandlerFactory smHandlerFactory,
        ImpactStateInitializer impactStateInitializer)
    {
        // A missing dependency fails here, when the factory is built, and not at the first unit.
        ArgumentNullException.ThrowIfNull(pawnTemplate);
        ArgumentNullException.ThrowIfNull(templateFactory);
        ArgumentNullException.ThrowIfNull(smHandlerFactory);
        ArgumentNullException.ThrowIfNull(impactStateInitializer);
        _pawnTemplate = pawnTemplate;
        _templateFactory = templateFactory;
        _smHandlerFactory = smHandlerFactory;
        _impactStateInitializer = impactStateInitializer;
    }

    public UnitNetwork Create(PawnCreationDto creationDto)
    {
        var unit = _templateFactory.Instantiate(_pawnTemplate, creationDto.Position, creationDto.Rotation, creationDto.Container);
        unit.ServerInit(creationDto);
        // The handler is built from the unit itself, so it follows ServerInit, which passes the
        // record to the unit.
        unit.SetStateMachineHandler(_smHandlerFactory.Create(unit));
        _impactStateInitializer.Init(unit.ImpactState, unit);
        return unit;
    }
}
