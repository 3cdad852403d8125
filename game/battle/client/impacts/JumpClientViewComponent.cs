namespace Vortane.Core.Battle.Client.Unit.Impact;

/// <summary>
/// Moves a leaping unit on this client too, because its positions arrive from the server too seldom to show a leap. On
/// a host the server's component moves it.
/// </summary>
public sealed class JumpClientViewComponent : ObjectModuleComponent<UnitNetwork>
{
    private readonly ILogger<JumpClientViewComponent> _logger = LoggerFactory.CreateLogger<JumpClientViewComponent>();

    [Authored] private JumpConfig _config = null!;
    [Authored, Fill(From.Own | From.Children)] private JumpComponent _jumpComponent = null!;

    private JumpSequence? _sequence;

    public override void Init(UnitNetwork obj)
    {
        if (!SideGuards.CheckClient(this) || obj.IsServer)
            return;
        _sequence = new(obj, _config, _jumpComponent, _logger);
        _logger.LogInfo("Initialized");
    }

    public override void Deinit()
    {
        if (_sequence is null)
            return;
        _sequence.Dispose();
        _sequence = null;
        _logger.LogInfo("Deinitialized");
    }
}
