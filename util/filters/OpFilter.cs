using Engine;

namespace Corestone.Runtime.ObjectFilter;

/// <summary>
/// An entry of a <see cref="CompositeFilter{TTarget}"/>: a filter, and the operation that combines the result so far
/// with that of the next entry.
/// </summary>
public struct OpFilter<TTarget>
{
    /// <summary>Without a filter, everything matches.</summary>
    [Authored] public IFilter<TTarget>? Filter;
    [Authored] public LogicOperation Operation;
}
