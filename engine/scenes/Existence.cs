namespace Engine;

/// <summary>
/// Tests whether an object still exists, and destroys it. References to a destroyed object stay as they are, so neither
/// <c>?.</c> nor <c>is null</c> notice that it is gone, and <c>==</c> still finds it as a key.
/// </summary>
public static class Existence
{
    /// <summary>False for null and for destroyed objects, also through an interface; true for everything else.</summary>
    public static bool Exists([NotNullWhen(true)] this object? thing) =>
        thing is not null && thing is not ISceneThing { IsGone: true };

    /// <summary>The object itself, or null if it no longer exists, for use with <c>?.</c> and <c>??</c>.</summary>
    public static T? OrNull<T>(this T? thing) where T : class => thing.Exists() ? thing : null;

    /// <summary>
    /// Marks an object with everything below it, or a single component, for removal at the end of the tick, or
    /// <paramref name="after"/> scaled seconds later. Until then it exists. Doing it twice is harmless.
    /// </summary>
    public static void Destroy(this ISceneThing? thing, float after = 0)
    {
        switch (thing)
        {
            case null or { IsGone: true }:
                return;
            case Transform transform:
                throw new InvalidOperationException($"{transform.SceneObject.Path}: a transform can't be destroyed alone. Destroy its SceneObject.");
            case SceneObject or SceneComponent:
                var world = thing is SceneObject o ? o.World : ((SceneComponent)thing).World;
                world.Scenes.Destroy(thing, after);
                return;
            default:
                throw new InvalidOperationException($"{thing.GetType().Name} is neither a scene object nor a component; its owner ends it.");
        }
    }
}
