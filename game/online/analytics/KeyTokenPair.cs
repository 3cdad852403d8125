namespace Vortane.Infrastructure.Services.Analytics;

/// <summary>The token of one of our events at an attribution service, optionally only for certain values of its parameters.</summary>
public sealed class KeyTokenPair
{
    [Authored] public string Key = "";
    [Authored] public string Token = "";
    [Authored] public StepRequirement[] StepRequirement = [];

    /// <summary>The first matching token; null if the event is not sent to the service.</summary>
    public static string? Find(KeyTokenPair[] tokens, string key, IReadOnlyDictionary<string, object?> parameters) =>
        Array.Find(tokens, token => token.Key == key && Array.TrueForAll(token.StepRequirement, requirement => requirement.IsMetBy(parameters)))?.Token;
}
