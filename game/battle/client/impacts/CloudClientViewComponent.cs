namespace Vortane.Core.Battle.Client.Unit.Impact;

/// <summary>Shows a cloud at the size in which it hurts, for as long as its unit lives.</summary>
public sealed class CloudClientViewComponent : ObjectModuleComponent<UnitNetwork>
{
    private readonly ILogger<CloudClientViewComponent> _logger = LoggerFactory.CreateLogger<CloudClientViewComponent>();
    private readonly Subscriptions _subscriptions = new();

    [Authored] private CloudConfig _config = null!;

    /// <summary>Modelled for a radius of 1.</summary>
    [Authored] private SceneObject _vfxContainer = null!;

    private Vector3? _nativeVfxScale;
    private UnitNetwork? _unitNetwork;

    public override void Init(UnitNetwork obj)
    {
        if (!SideGuards.CheckClient(this))
            return;
        _unitNetwork = obj;
        _subscriptions.AddHealth(obj.UnitNetworkState, OnHealthChanged);
        var native = _nativeVfxScale ??= _vfxContainer.Transform.LocalScale;
        _vfxContainer.Active = true;
        _vfxContainer.Transform.LocalScale = new(native.X * _config.Radius, native.Y, native.Z * _config.Radius);
        // When a client joins late, the unit may already be dead.
        OnHealthChanged();
        _logger.LogInfo("Initialized");
    }

    public override void Deinit()
    {
        if (!SideGuards.CheckClient(this))
            return;
        _subscriptions.Dispose();
        _vfxContainer.Active = false;
        _logger.LogInfo("Deinitialized");
    }

    protected override void LateFrame()
    {
        if (_unitNetwork.Exists())
            _vfxContainer.Transform.Position = _unitNetwork.ViewSpawner.ViewContainer.Position;
    }

    private void OnHealthChanged()
    {
        if (_unitNetwork is { IsDestroyedOrDead: true })
            _vfxContainer.Active = false;
    }
}
