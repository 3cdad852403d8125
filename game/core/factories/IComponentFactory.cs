namespace Vortane.Infrastructure;

/// <summary>Adds the game's own components with the services that they ask for.</summary>
public interface IComponentFactory
{
    T Instantiate<T>(SceneObject target) where T : Component, new();

    /// <summary>The given arguments are used before any service.</summary>
    T Instantiate<T>(SceneObject target, IEnumerable<object> ctorArgs) where T : Component, new();
}
