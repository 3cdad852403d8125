using Engine;

namespace Corestone.Runtime.ObjectFilter;

public static class IFilterExtensions
{
    /// <summary>Returns the matching objects in their order. Each is tested while the result is enumerated.</summary>
    public static IEnumerable<T> Filter<T>(this IFilter<T> f, IEnumerable<T> objects) => objects.Where(f.IsMatching);

    /// <summary>Whether all objects match.</summary>
    public static bool IsMatching<T>(this IFilter<T> f, IEnumerable<T> objects) => objects.All(f.IsMatching);

    /// <summary>Tests the object found by <see cref="TryExtractT"/>; false if there is none.</summary>
    public static bool IsMatching<T>(this IFilter<T> f, ISceneThing? obj) where T : class =>
        TryExtractT<T>(obj, out var target) && f.IsMatching(target);

    /// <inheritdoc cref="IsMatching{T}(IFilter{T}, ISceneThing)"/>
    public static bool IsMatching<T>(this IFilter<T> f, IEnumerable<ISceneThing> objects) where T : class =>
        objects.All(obj => f.IsMatching(obj));

    /// <summary>
    /// Finds the object itself if it has the type, otherwise the component of that type on the same scene object.
    /// </summary>
    public static bool TryExtractT<T>(ISceneThing? obj, [NotNullWhen(true)] out T? result) where T : class
    {
        result = obj as T ?? obj switch
        {
            SceneObject sceneObject => sceneObject.Get<T>(),
            SceneComponent component => component.SceneObject.Get<T>(),
            _ => null,
        };
        return result is not null;
    }
}
