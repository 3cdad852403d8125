namespace Vortane.Meta.Features.Inventory.Hero.Model;

/// <summary>Which hero goes into battle.</summary>
public sealed class HeroSelectionModel : SelectionModel
{
    /// <summary>Of the player's hero, not of her config.</summary>
    public string HeroId
    {
        get => Id;
        set => Id = value;
    }
}
