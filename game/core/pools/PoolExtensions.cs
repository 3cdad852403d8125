namespace Vortane.Infrastructure;

public static class PoolExtensions
{
    /// <summary>Takes back all objects of the list and empties it. Some may have been destroyed meanwhile, with their screen.</summary>
    public static void ReleaseAll<T>(this IPool<T> pool, List<T> poolObjects) where T : SceneComponent
    {
        foreach (var poolObject in poolObjects)
        {
            if (poolObject.Exists())
                pool.Release(poolObject);
        }

        poolObjects.Clear();
    }
}
