namespace Vortane.Infrastructure.Services.Analytics;

/// <summary>Something that happened in the game and is counted by analytics.</summary>
public interface IAnalyticsEventData
{
    /// <summary>Its name in parts, such as "game.funnel".</summary>
    string Key { get; }

    Dictionary<string, object?> Parameters { get; }
}
