/*
 * Compares one event parameter, as text, with an authored value; the number 3 meets "3", and a
 * missing parameter fails.
 */
namespace Vortane.Infrastructure.Services.Analytics;

public sealed class StepRequirement
{
    [Authored] public string Key = "";

    /// <summary>The value as text.</summary>
    [Authored] public string Value = "";

    public bool IsMetBy(IReadOnlyDictionary<string, object?> parameters) =>
        parameters.TryGetValue(Key, out var value) && value?.ToString() == Value;
}
