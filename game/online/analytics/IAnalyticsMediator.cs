namespace Vortane.Infrastructure.Services.Analytics;

/// <summary>Tells all analytics services what happens in the game. Whatever comes before the end of the initialisation is lost.</summary>
public interface IAnalyticsMediator
{
    Task InitializeAsync();

    void SendCustomEvent<T>(T eventData) where T : IAnalyticsEventData;

    void SendAdRevenue(AdImpressionData data);
}
