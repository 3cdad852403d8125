namespace Vortane.Core.Battle.Client;

/// <summary>
/// Lets the player see through scenery that stands between him and his unit: while the camera's line of sight is inside
/// its trigger, the scenery wears other materials. It needs an object of its own, for that belongs to the camera's layer.
/// </summary>
public sealed class CameraBlocker : SceneComponent, ITriggerReports
{
    /// <summary>Seconds until it shows again; at the edge of the sight it would flicker.</summary>
    private const float ShowDelay = 1;

    [Authored] private Renderer _renderer = null!;
    [Authored] private Material[] _hidenMaterials = [];

    private IReadOnlyList<Material> _visibleMaterials = [];
    private double? _showAt;

    /// <summary>Of the camera's sight more than one part may be inside.</summary>
    private int _inside;

    void ITriggerReports.TriggerEntered(Collider other)
    {
        _inside++;
        _showAt = null;
        _renderer.SharedMaterials = _hidenMaterials;
    }

    void ITriggerReports.TriggerLeft(Collider other)
    {
        if (--_inside <= 0)
            _showAt = World.Clock.Now + ShowDelay;
    }

    protected override void WhenCreated()
    {
        _visibleMaterials = _renderer.SharedMaterials;
        SceneObject.Layer = BattleLayers.Camera;
    }

    protected override void Frame()
    {
        if (_showAt is not { } time || World.Clock.Now < time)
            return;
        _showAt = null;
        _renderer.SharedMaterials = _visibleMaterials;
    }
}
