using Engine;

namespace Corestone.Runtime.ObjectFilter;

public static class IFilterExtensions
{
    /// <summary>Those that match, in their order, tested while the result is walked.</summary>
    public static IEnumerable<T> Filter<T>(this IFilter<T> f, IEnumerable<T> objects) => objects.Where(f.IsMatching);

    /// <summary>Whether all match.</summary>
    public static bool IsMatching<T>(this IFilter<T> f, IEnumerable<T> objects) => objects.All(f.IsMatching);

    /// <summary>Tests what <see cref="TryExtractT"/> finds; false when it finds nothing.</summary>
    public static bool IsMatching<T>(this IFilter<T> f, ISceneThing? obj) where T : class =>
        TryExtractT<T>(obj, out var target) && f.IsMatching(target);

    /// <inheritdoc cref="IsMatching{T}(IFilter{T}, ISceneThing)"/>
    public static bool IsMatching<T>(this IFilter<T> f, IEnumerable<ISceneThing> objects) where T : class =>
        objects.All(obj => f.IsMatching(obj));

    /// <summary>The thing itself if it is of that type, else the component of that type on the same scene object.</summary>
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
