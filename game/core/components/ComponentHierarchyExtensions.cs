namespace Vortane.Core;

/// <summary>Finds a component near another one, for references that content has not set.</summary>
public static class ComponentHierarchyExtensions
{
    /// <summary>Searches the same object, then those below it, then those above it. Inactive objects are included.</summary>
    public static T? GetComponentInHierarchy<T>(this SceneComponent component) where T : class =>
        component.GetBelow<T>(inactive: true) ?? component.GetAbove<T>(inactive: true);

    /// <inheritdoc cref="GetComponentInHierarchy{T}(SceneComponent)"/>
    public static bool TryGetComponentInHierarchy<T>(this SceneComponent component, [NotNullWhen(true)] out T? target) where T : class
    {
        target = component.GetComponentInHierarchy<T>();
        return target is not null;
    }
}
