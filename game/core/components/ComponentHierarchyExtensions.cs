namespace Vortane.Core;

public static class ComponentHierarchyExtensions
{
    /// <summary>The first component of a type on the same object, else below it, else above it; inactive ones too.</summary>
    public static T? GetComponentInHierarchy<T>(this SceneComponent component) where T : class =>
        component.SceneObject.GetBelow<T>(inactive: true) ?? component.SceneObject.GetAbove<T>(inactive: true);

    public static bool TryGetComponentInHierarchy<T>(this SceneComponent component, [NotNullWhen(true)] out T? target) where T : class =>
        (target = component.GetComponentInHierarchy<T>()) is not null;
}
