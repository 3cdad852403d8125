namespace Vortane.Infrastructure.Services.Analytics;

/// <summary>One analytics service. None of its failures reaches the game.</summary>
public interface IAnalytics
{
    Task InitializeAsync();

    void SendCustomEvent(string key, IReadOnlyDictionary<string, object?> parameters);

    void SendAdRevenue(AdImpressionData data);

    /// <summary>The player's lifetime in the game, in hours.</summary>
    void SetLifeTime(float value);
}
