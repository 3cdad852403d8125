/*
 * Declares the online services that the game starts up and one class that stands in for all four.
 * Its tasks are already completed, so awaiting them does not delay the start.
 */
namespace Vortane.Core;

public interface IGameServicesCore
{
    Task InitializeAsync();
}

public interface IConsentService
{
    Task InitializeAsync();
}

public interface IGeoService
{
    Task Load();
}

public interface IAdsService
{
    Task InitializeAsync();
    void TryShowInterstitial(string placement);
}

/// <summary>All that answers at once while there is nothing online to ask.</summary>
public sealed class OfflineServices : IGameServicesCore, IConsentService, IGeoService, IAdsService
{
    /// <summary>
    /// This one method fulfils three of the interfaces; Load belongs to the geo service alone.
    /// </summary>
    public Task InitializeAsync() => Task.CompletedTask;

    public Task Load() => Task.CompletedTask;

    public void TryShowInterstitial(string placement) { }
}

public sealed class AdsInitializer
{
    public Task InitializeAsync() => Task.CompletedTask;
}
