/*
 * Builds a ScenePool from three hooks that subclasses supply.
 */
namespace Vortane.Infrastructure;

/// <inheritdoc/>
public abstract class ScenePoolComponent<T> : ScenePoolBaseComponent<ScenePool<T>, T> where T : SceneComponent, IPoolObject
{
    /// <summary>
    /// GetTemplate runs again for each object made, not once per pool, so its result may change
    /// between them.
    /// </summary>
    protected override ScenePool<T> CreatePool() => new(() => CreateObject(GetTemplate()), DestroyObject, Config);

    protected abstract SceneObject GetTemplate();

    protected abstract T CreateObject(SceneObject template);

    protected abstract void DestroyObject(T poolObject);
}
