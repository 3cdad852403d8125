namespace Vortane.Meta.Features.Inventory.Hero.Model;

/// <summary>Which hero goes into battle.</summary>
public sealed class HeroSelectionModel : SelectionModel
{
    /// <summary>The identifier of the player's item, not of its config.</summary>
    public string HeroId
    {
        get => Id;
        set => Id = value;
    }
}
