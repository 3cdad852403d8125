using Engine;

namespace Corestone.Runtime.ObjectFilter;

/// <summary>
/// Combines the results of several filters from left to right, without precedence: A AND B OR C is (A AND B) OR C. All
/// filters are evaluated. Without filters, everything matches.
/// </summary>
public class CompositeFilter<TTarget> : IFilter<TTarget>
{
    [Authored] public List<OpFilter<TTarget>> Filters = [];

    public bool IsMatching(TTarget target)
    {
        var result = true;
        for (var i = 0; i < Filters.Count; i++)
        {
            var isMatching = Filters[i].Filter?.IsMatching(target) ?? true;
            result = i == 0 ? isMatching : Filters[i - 1].Operation.Evaluate(result, isMatching);
        }

        return result;
    }
}
