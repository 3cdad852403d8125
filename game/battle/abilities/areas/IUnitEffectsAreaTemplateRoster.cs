namespace Vortane.Core.Battle.Shared;

/// <summary>All effect areas that clients can be told to make.</summary>
public interface IUnitEffectsAreaTemplateRoster
{
    IReadOnlyList<UnitEffectsArea> Templates { get; }
}
