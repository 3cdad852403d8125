/*
 * Turns the wanted balance into a difference and sends it through the service, so that the usual
 * events are raised and the change is marked for writing.
 */
namespace Vortane.Meta.Features.Inventory.Currency.Debug;

/// <summary>Sets a balance to a certain amount.</summary>
public sealed class SetCurrencyCommand : ConsoleCommand
{
    [ConsoleField(Options = nameof(GetCurrencyIds))] public string CurrencyId = "";
    [ConsoleField] public int Count = 100;

    private CurrencyService _currencyService = null!;

    public override string Path => "Meta/Currency/Set Balance";

    [Inject]
    public void Constructor(CurrencyService currencyService) => _currencyService = currencyService;

    public override void Execute()
    {
        // Wanting 100 with 30 owned adds 70, with 130 owned deducts 30, and with 100 does nothing.
        var difference = Count - _currencyService.Get(CurrencyId).Count;
        if (difference > 0)
            _currencyService.Add(CurrencyId, difference);
        else if (difference < 0)
            _currencyService.Deduct(CurrencyId, -difference);
    }

    private IEnumerable<string> GetCurrencyIds() => _currencyService.Configs.Keys;
}
