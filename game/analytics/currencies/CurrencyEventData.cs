namespace Vortane.Core.Scripts.Systems.Client.Analytics.Data.Currency;

/// <summary>A balance has changed. The currency is part of the event's key.</summary>
/// <param name="placement">Where the amount came from or went to.</param>
public abstract class CurrencyEventData(string? placement, int arenaId, int waveNumber, long amount, string currencyKey) : IAnalyticsEventData
{
    private readonly string _currencyKey = currencyKey;

    public string Key => $"ad.{_currencyKey}.{OperationKey}";

    public Dictionary<string, object?> Parameters { get; } = new() { ["ID"] = placement, ["MissionID"] = arenaId, ["Wave"] = waveNumber, ["Amount"] = amount };

    protected abstract string OperationKey { get; }
}
