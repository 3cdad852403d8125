namespace Vortane.Core.Battle;

/// <summary>
/// Where the robots of one spawner come in: a mark on the ground, and the positions of a countdown and of a pointer's
/// target.
/// </summary>
public sealed class WaveGate : SceneComponent
{
    [Authored] private Transform _indicatorTransform = null!;
    [Authored] private Transform _pointerTransform = null!;
    [Authored] private SceneObject _floorArea = null!;

    public Transform IndicatorTransform => _indicatorTransform;

    public Transform PointerTransform => _pointerTransform;

    public SceneObject FloorArea => _floorArea;
}
