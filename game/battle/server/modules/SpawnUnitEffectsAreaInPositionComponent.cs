/*
 * Subscribes to the unit's two positional effect events. When the configured ability affects a
 * position, it has the command sender for area configs instantiate the configured area there for
 * the unit; activation is only logged.
 */
namespace Vortane.Core.Battle.Server;

/// <summary>Leaves an area where an ability strikes.</summary>
public sealed class SpawnUnitEffectsAreaInPositionComponent : UnitServerModuleComponent
{
    private readonly ILogger<SpawnUnitEffectsAreaInPositionComponent> _logger = LoggerFactory.CreateLogger<SpawnUnitEffectsAreaInPositionComponent>();

    [Authored] private ImpactConfig _impactConfig = null!;
    [Authored] private UnitEffectsAreaConfig _unitEffectsAreaConfig = null!;

    private IReadOnlyObjectCommandSenderRepository _commandSenderRepository = null!;

    [Inject]
    public void ComponentConstructor(IReadOnlyObjectCommandSenderRepository commandSenderRepository)
    {
        _commandSenderRepository = commandSenderRepository;
        _logger.LogInfo("Constructed");
    }

    protected override void OnInit(UnitNetwork unit)
    {
        Subscriptions.Add(unit.ImpactState.EffectActivatedInPosition, OnEffectActivated);
        Subscriptions.Add(unit.ImpactState.EffectAffectingInPosition, OnEffectAffecting);
        _logger.LogInfo("Initialized");
    }

    /// <summary>
    /// The base class has already ended the subscriptions here, but Unit is still set.
    /// </summary>
    protected override void OnDeinit() => _logger.LogInfo("Deinitialized");

    private void OnEffectActivated(string impactId, string effectId, Vector3 position)
    {
        if (impactId == _impactConfig.Id)
            _logger.LogInfo("Started Pre Casting");
    }

    private void OnEffectAffecting(string impactId, string effectId, Vector3 position)
    {
        // The events cover all abilities of the unit, so others are filtered out. The effect
        // identifier is not compared: an ability that raises this event several times leaves an
        // area each time.
        if (impactId != _impactConfig.Id || Unit is null)
            return;
        _commandSenderRepository.Get<UnitEffectsAreaConfig>().SendInstantiateForUnit(_unitEffectsAreaConfig, Unit.Identity, position);
        _logger.LogInfo("Started Casting");
    }
}
