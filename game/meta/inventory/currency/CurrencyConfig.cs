namespace Vortane.Meta.Features.Inventory.Currency;

/// <summary>Something that players own an amount of, such as coins, tokens or energy.</summary>
public class CurrencyConfig : InventoryItemConfig
{
    public override EntityKind Kind => EntityKind.Currency;
}
