namespace Vortane.Meta.Features.Inventory.Currency;

/// <summary>Something that players count.</summary>
public class CurrencyConfig : InventoryItemConfig
{
    public override EntityKind Kind => EntityKind.Currency;
}
