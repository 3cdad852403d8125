namespace Vortane.Infrastructure.Services.Analytics;

/// <summary>The word by which an attribution service knows an event of ours, maybe only for certain values of its parameters.</summary>
public sealed class KeyTokenPair
{
    [Authored] public string Key = "";
    [Authored] public string Token = "";
    [Authored] public StepRequirement[] StepRequirement = [];

    /// <summary>The first one that fits; none when the service isn't told of the event.</summary>
    public static string? Find(KeyTokenPair[] tokens, string key, IReadOnlyDictionary<string, object?> parameters) =>
        Array.Find(tokens, token => token.Key == key && Array.TrueForAll(token.StepRequirement, requirement => requirement.IsMetBy(parameters)))?.Token;
}
