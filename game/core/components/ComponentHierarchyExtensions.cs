namespace Vortane.Core;

/// <summary>Finds a component near another one, where content has set none.</summary>
public static class ComponentHierarchyExtensions
{
    /// <summary>On the same object, else below it, else above it; inactive objects count too.</summary>
    public static T? GetComponentInHierarchy<T>(this SceneComponent component) where T : class =>
        component.GetBelow<T>(inactive: true) ?? component.GetAbove<T>(inactive: true);

    /// <inheritdoc cref="GetComponentInHierarchy{T}(SceneComponent)"/>
    public static bool TryGetComponentInHierarchy<T>(this SceneComponent component, [NotNullWhen(true)] out T? target) where T : class
    {
        target = component.GetComponentInHierarchy<T>();
        return target is not null;
    }
}
