/*
 * Takes a pooled effect and sets it to the arrived unit's position and rotation.
 */
namespace Vortane.Core.Battle.Client.FX;

/// <inheritdoc cref="IRespawnFxSystem"/>
public sealed class RespawnFxSystem(IPool<Fx> pool) : IRespawnFxSystem
{
    public void Play(Transform target) => pool.Get().Transform.SetPose(target.Position, target.Rotation);
}
