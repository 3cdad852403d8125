namespace Vortane.Core.Battle.Shared;

/// <summary>All effect areas that clients can create.</summary>
public interface IUnitEffectsAreaTemplateRoster
{
    IReadOnlyList<UnitEffectsArea> Templates { get; }
}
