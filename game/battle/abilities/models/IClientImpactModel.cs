namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>One ability of a unit, as all sides see it.</summary>
public interface IClientImpactModel
{
    bool IsCasting { get; }
    bool CanExecute { get; }
    IReadOnlyUnitImpactData Data { get; }
}
