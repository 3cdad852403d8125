using Engine;

namespace Corestone.Runtime.FSM;

public static class InjectionContainerExtensions
{
    /// <summary>Binds each object under its own type and nothing else.</summary>
    public static void BindObjectCollection(this Container container, IEnumerable<object> objects, Action<Binder<object>> objectLifetime)
    {
        foreach (var obj in objects)
            objectLifetime(container.Bind(obj.GetType()).ToInstance(obj));
    }

    /// <summary>
    /// Disposes all services bound as disposable, then, one after the other, those bound as asynchronously
    /// disposable. The first failure ends it. What the container has not made yet it makes for this.
    /// </summary>
    public static async Task DisposeAllServicesAsync(this Container container)
    {
        foreach (var service in container.ResolveAll<IDisposable>())
            service.Dispose();
        foreach (var service in container.ResolveAll<IAsyncDisposable>())
            await service.DisposeAsync();
    }

    /// <summary>A copy of the template whose components get their services from the container.</summary>
    public static T InstantiateObject<T>(this Container container, T obj) where T : SceneComponent => container.Copy(obj);

    /// <inheritdoc cref="InstantiateObject{T}(Container, T)"/>
    public static SceneObject InstantiateObject(this Container container, SceneObject obj) => container.Copy(obj);
}
