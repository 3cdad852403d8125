/*
 * Keeps one waiting number per container, so that Spawn returns the same one until it raises
 * Played. A waiting number that no longer exists is replaced with one from the pool.
 */
namespace Vortane.Core.Battle.Client.FX;

/// <inheritdoc cref="IUiFxDamageSpawner{T}"/>
public sealed class UiFxDamageSpawner<T>(IPool<T> fxPool) : IUiFxDamageSpawner<T> where T : AnimationFx
{
    /// <summary>For each container, the number that has not started to float yet.</summary>
    private readonly Dictionary<Transform, T> _spawnedFxs = [];

    public T Spawn(Transform parentTransform)
    {
        if (_spawnedFxs.TryGetValue(parentTransform, out var pending) && pending.Exists())
            return pending;
        var fx = fxPool.Get();
        fx.Transform.PlaceIn(parentTransform);
        _spawnedFxs[parentTransform] = fx;
        fx.Played.Add(Forget);
        return fx;

        void Forget()
        {
            // The number returns to a pool, so a handler left behind would run again for a later
            // container.
            fx.Played.Remove(Forget);
            _spawnedFxs.Remove(parentTransform);
        }
    }
}
