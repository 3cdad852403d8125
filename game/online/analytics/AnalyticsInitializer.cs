/*
 * Forwards the start of analytics to the mediator, whose task it returns.
 */
namespace Vortane.Core.Systems.Client.Analytics;

/// <summary>Starts the analytics services.</summary>
public sealed class AnalyticsInitializer(IAnalyticsMediator mediator)
{
    public Task InitializeAsync() => mediator.InitializeAsync();
}
