/*
 * Read by UICurrencyCard; unlike ICountableCardData, it must have a count.
 */
namespace Vortane.Core.UI.Cards;

public interface ICurrencyCardData : ICardData
{
    Sprite? Icon { get; }
    int Count { get; }
}
