/*
 * Ties a JumpSequence to the life of a unit's server module: it is made on init, when it
 * subscribes to the unit's ability events, and disposed on deinit.
 */
namespace Vortane.Core.Battle.Impact;

/// <summary>Lets its unit leap to where one of its abilities strikes.</summary>
public sealed class JumpLogicComponent : UnitServerModuleComponent
{
    private readonly ILogger<JumpLogicComponent> _logger = LoggerFactory.CreateLogger<JumpLogicComponent>();

    [Authored] private JumpConfig _config = null!;
    [Authored, Fill(From.Own | From.Children)] private JumpComponent _jumpComponent = null!;

    private JumpSequence? _sequence;

    protected override void OnInit(UnitNetwork unit)
    {
        _sequence = new(unit, _config, _jumpComponent, _logger);
        _logger.LogInfo("Init");
    }

    protected override void OnDeinit()
    {
        // Also ends a leap in progress, which gives a unit that still exists its own movement
        // back.
        _sequence?.Dispose();
        _sequence = null;
        _logger.LogInfo("Deinit");
    }
}
