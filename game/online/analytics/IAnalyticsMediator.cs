namespace Vortane.Infrastructure.Services.Analytics;

/// <summary>Reports events of the game to all analytics services. Events before the end of the initialisation are lost.</summary>
public interface IAnalyticsMediator
{
    Task InitializeAsync();

    void SendCustomEvent<T>(T eventData) where T : IAnalyticsEventData;

    void SendAdRevenue(AdImpressionData data);
}
