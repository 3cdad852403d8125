using Engine;

namespace Corestone.Runtime.ObjectFilter;

/// <summary>An entry of a <see cref="CompositeFilter{TTarget}"/>: a filter, and what joins its answer to the next one's.</summary>
public struct OpFilter<TTarget>
{
    /// <summary>An entry without one matches everything.</summary>
    [Authored] public IFilter<TTarget>? Filter;
    [Authored] public LogicOperation Operation;
}
