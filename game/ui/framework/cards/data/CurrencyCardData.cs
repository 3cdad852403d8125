/*
 * Settable data for a currency card, with a count of 0 until set.
 */
namespace Vortane.Core.UI.Cards;

public class CurrencyCardData : ICurrencyCardData
{
    public Sprite? Icon { get; set; }
    public int Count { get; set; }
}
