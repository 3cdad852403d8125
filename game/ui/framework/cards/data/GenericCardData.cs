namespace Vortane.Core.UI.Cards.Common;

public class GenericCardData : ICardData
{
    public IEntityConfig Entity { get; set; } = null!;

    /// <summary>Whether the card can be pressed.</summary>
    public bool Interactable { get; set; }
}
