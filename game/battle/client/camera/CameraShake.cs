namespace Vortane.Core.Battle.Client;

/// <summary>Shakes the player's picture when it appears, the more the nearer it is to what he follows.</summary>
public sealed class CameraShake : SceneComponent
{
    /// <summary>Metres, for what happens at his feet.</summary>
    [Authored] private float _strength = 0.2f;

    /// <summary>From so many metres away on he feels nothing.</summary>
    [Authored] private float _reach = 16;

    protected override void WhenEnabled()
    {
        if (World.Cameras.Main?.Get<BattleCamera>() is { Target: { } target } camera && target.Exists())
            camera.Shake(_strength * (1 - Vector3.Distance(Transform.Position, target.Position) / _reach));
    }
}
