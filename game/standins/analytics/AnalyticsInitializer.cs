/*
 * Starts nothing and is complete at once, so awaiting it costs no time.
 */
namespace Vortane.Core;

public sealed class AnalyticsInitializer
{
    public Task InitializeAsync() => Task.CompletedTask;
}
