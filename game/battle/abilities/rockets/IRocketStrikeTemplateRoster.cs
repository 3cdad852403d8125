namespace Vortane.Core.Battle.Shared;

/// <summary>All rocket strikes that clients can create.</summary>
public interface IRocketStrikeTemplateRoster
{
    IReadOnlyList<RocketStrike> Templates { get; }
}
