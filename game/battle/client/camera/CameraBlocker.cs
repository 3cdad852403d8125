namespace Vortane.Core.Battle.Client;

/// <summary>
/// Lets the player see through scenery between the camera and the hero: while the camera's line of sight is inside its
/// trigger, the scenery has other materials. It needs an object of its own, because that has to be on the camera's
/// layer.
/// </summary>
public sealed class CameraBlocker : SceneComponent, ITriggerReports
{
    /// <summary>
    /// Seconds until the scenery is shown again; without them it would flicker at the edge of the line of sight.
    /// </summary>
    private const float ShowDelay = 1;

    [Authored] private Renderer _renderer = null!;
    [Authored] private Material[] _hidenMaterials = [];

    private IReadOnlyList<Material> _visibleMaterials = [];
    private double? _showAt;

    /// <summary>Several colliders of the camera's line of sight may be inside.</summary>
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
