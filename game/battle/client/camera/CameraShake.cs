namespace Vortane.Core.Battle.Client;

/// <summary>
/// Shakes the player's picture when it appears, more strongly when it is near the unit that the camera follows.
/// </summary>
public sealed class CameraShake : SceneComponent
{
    /// <summary>In metres, when it is exactly at that unit.</summary>
    [Authored] private float _strength = 0.2f;

    /// <summary>From this distance on, in metres, it has no effect.</summary>
    [Authored] private float _reach = 16;

    protected override void WhenEnabled()
    {
        if (World.Cameras.Main?.Get<BattleCamera>() is { Target: { } target } camera && target.Exists())
            camera.Shake(_strength * (1 - Vector3.Distance(Transform.Position, target.Position) / _reach));
    }
}
