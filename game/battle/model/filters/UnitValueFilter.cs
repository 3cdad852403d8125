using Corestone.Runtime.ObjectFilter;

namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// Tests a value that has a maximum, such as health. The base class makes sure that "full" means the same for all of
/// them.
/// </summary>
public abstract class UnitValueFilter : IFilter<UnitNetwork>
{
    [field: Authored] public FloatNumericFilter Filter { get; init; } = new();

    public abstract bool IsMatching(UnitNetwork target);

    protected bool IsMatching(float value, float maximum)
    {
        (Filter.MinValue, Filter.MaxValue) = (0, maximum);
        return Filter.IsMatching(value);
    }
}
