/*
 * Builds its pool from three hooks that subclasses supply; objects that raise ReadyForRelease go
 * straight back to that inner pool, without passing this component's own Release and OnReleasing.
 */
namespace Vortane.Infrastructure;

/// <inheritdoc/>
public abstract class AutoReleasingScenePoolComponent<T> : ScenePoolBaseComponent<AutoReleasingScenePool<T>, T>
    where T : SceneComponent, IPoolObject, IAutoReleased
{
    protected override AutoReleasingScenePool<T> CreatePool() => new(() => CreateObject(GetTemplate()), DestroyObject, Config);

    protected abstract SceneObject GetTemplate();

    protected abstract T CreateObject(SceneObject template);

    protected abstract void DestroyObject(T poolObject);
}
