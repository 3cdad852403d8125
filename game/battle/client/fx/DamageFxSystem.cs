/*
 * For damage above zero, takes an effect from the pool and has the transformer place it on the
 * target.
 */
namespace Vortane.Core.Battle.Client.FX;

/// <inheritdoc cref="IDamageFxSystem"/>
public sealed class DamageFxSystem(IPool<Fx> pool, IDamageFxTransformer transformer) : IDamageFxSystem
{
    public void Play(Transform target, float damage, float targetRadius)
    {
        if (damage > 0)
            transformer.Transform(pool.Get().Transform, target, targetRadius);
    }
}
