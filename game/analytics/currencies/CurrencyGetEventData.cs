/*
 * Completes the base class's key for income: a currency key of "gold" gives "ad.gold.get".
 */
namespace Vortane.Core.Scripts.Systems.Client.Analytics.Data.Currency;

public sealed class CurrencyGetEventData(string? placement, int arenaId, int waveNumber, long amount, string currencyKey)
    : CurrencyEventData(placement, arenaId, waveNumber, amount, currencyKey)
{
    protected override string OperationKey => "get";
}
