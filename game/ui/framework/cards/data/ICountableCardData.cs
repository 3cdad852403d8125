/*
 * Read by CountableCardBuilder, which hides its text for a null count.
 */
namespace Vortane.Core.UI.Cards;

public interface ICountableCardData : ICardData
{
    int? Count { get; }
}
