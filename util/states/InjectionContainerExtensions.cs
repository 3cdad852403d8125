using Engine;

namespace Corestone.Runtime.FSM;

public static class InjectionContainerExtensions
{
    /// <summary>Binds each object to exactly its own type.</summary>
    public static void BindObjectCollection(this Container container, IEnumerable<object> objects, Action<Binder<object>> objectLifetime)
    {
        foreach (var obj in objects)
            objectLifetime(container.Bind(obj.GetType()).ToInstance(obj));
    }

    /// <summary>
    /// Disposes all services that are bound as <see cref="IDisposable"/>, then one after the other those that are bound
    /// as <see cref="IAsyncDisposable"/>. It stops at the first failure. Services that don't exist yet are created for
    /// this.
    /// </summary>
    public static async Task DisposeAllServicesAsync(this Container container)
    {
        foreach (var service in container.ResolveAll<IDisposable>())
            service.Dispose();
        foreach (var service in container.ResolveAll<IAsyncDisposable>())
            await service.DisposeAsync();
    }

    /// <summary>Copies a template. The components of the copy get their services from the container.</summary>
    public static T InstantiateObject<T>(this Container container, T obj) where T : SceneComponent => container.Copy(obj);

    /// <inheritdoc cref="InstantiateObject{T}(Container, T)"/>
    public static SceneObject InstantiateObject(this Container container, SceneObject obj) => container.Copy(obj);
}
