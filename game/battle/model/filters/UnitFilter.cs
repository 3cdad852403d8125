/*
 * Makes UnitFilterParams usable as a component wherever an IFilter is expected.
 */
namespace Vortane.Core.Battle.Shared;

/// <inheritdoc cref="UnitFilterParams"/>
public sealed class UnitFilter : SceneComponent, IFilter
{
    [field: Authored] public UnitFilterParams FilterParams { get; set; } = new();

    public bool IsMatching(SceneObject? sceneObject) => sceneObject.Exists() && FilterParams.IsMatching(sceneObject);

    /// <summary>
    /// Unlike the overload above, this lets null through to the params, where it counts as a bot.
    /// </summary>
    public bool IsMatching(object? target) => FilterParams.IsMatching(target);

    /// <summary>
    /// Evaluated lazily, so params changed before the enumeration count.
    /// </summary>
    public IEnumerable<T> Filter<T>(IEnumerable<T> objects) => objects.Where(target => FilterParams.IsMatching(target));
}
