/*
 * Carries a title and goal lines; a default value, whose fields are null, still reads as an empty
 * title and no goals.
 */
namespace Vortane.Core.Battle.Client.Activity;

/// <summary>What is shown of an activity.</summary>
public readonly struct ActivityDescription
{
    [Authored] private readonly string? _title;
    [Authored] private readonly ActivityGoal[]? _goals;

    public ActivityDescription(string title, IEnumerable<ActivityGoal> goals) => (_title, _goals) = (title, [.. goals]);

    public string Title => _title ?? "";

    public IReadOnlyList<ActivityGoal> Goals => _goals ?? [];
}
