namespace Vortane.Core.UI.Cards;

/// <summary>What a card can show.</summary>
public interface ICardData;
