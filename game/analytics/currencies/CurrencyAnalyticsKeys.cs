namespace Vortane.Core.Systems.Client.Analytics;

/// <param name="Keys">By the identifiers of the currencies.</param>
public sealed record CurrencyAnalyticsKeys(IReadOnlyDictionary<string, string> Keys);
