namespace Vortane.Core.Features.Mode.Shared;

/// <summary>A battle mode that gives cards to every unit.</summary>
public interface IModeWithCards
{
    IReadOnlyList<CardConfig> BaseCards { get; }
    IReadOnlyList<CardConfig> PlayerCards { get; }
    IReadOnlyList<CardConfig> MasterCards { get; }
}
