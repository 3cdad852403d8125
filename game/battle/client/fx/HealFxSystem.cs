/*
 * Takes a pooled effect and copies the target's current position and rotation to it.
 */
namespace Vortane.Core.Battle.Client.FX.Heal;

/// <inheritdoc cref="IHealFxSystem"/>
public sealed class HealFxSystem(IPool<Fx> pool) : IHealFxSystem
{
    public void Play(Transform target) => pool.Get().Transform.SetPose(target.Position, target.Rotation);
}
