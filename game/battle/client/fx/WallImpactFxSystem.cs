/*
 * Puts a pooled effect at the hit point, turned along the wall's normal to face outwards.
 */
namespace Vortane.Core.Battle.Client.FX;

/// <inheritdoc cref="IWallImpactFxSystem"/>
public sealed class WallImpactFxSystem(IPool<Fx> pool) : IWallImpactFxSystem
{
    public void Play(RayHit raycastHit) => pool.Get().Transform.SetPose(raycastHit.Point, Angles.LookRotation(raycastHit.Normal));
}
