/*
 * Takes a pooled effect and leaves its parent and its position on the shield to the transformer.
 */
namespace Vortane.Core.Battle.Client.FX;

/// <inheritdoc cref="IShieldImpactFxSystem"/>
public sealed class ShieldImpactFxSystem(IPool<Fx> pool, IShieldImpactFxTransformer transformer) : IShieldImpactFxSystem
{
    public void Play(Transform parent) => transformer.Transform(pool.Get().Transform, parent);
}
