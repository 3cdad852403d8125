namespace Vortane.Core.Battle.Shared;

/// <summary>All rocket strikes that clients can be told to make.</summary>
public interface IRocketStrikeTemplateRoster
{
    IReadOnlyList<RocketStrike> Templates { get; }
}
