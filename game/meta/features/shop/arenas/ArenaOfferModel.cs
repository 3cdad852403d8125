/*
 * Holds the state of one arena offer while the game runs. Readers get the interface without
 * setters, and ArenaOffersService changes the two flags through the class.
 */
namespace Vortane.Meta.Features.Shop;

public interface IArenaOfferModel : IOfferModel
{
    /// <summary>The index of its mission, from 0 on.</summary>
    int ArenaIndex { get; }

    FlagData Benefit { get; }

    IReadOnlyList<EntityQuantity<IRewardable>> Products { get; }

    /// <summary>Whether the player has reached its mission.</summary>
    bool IsAvailable { get; }

    bool IsPurchased { get; }
}

public sealed class ArenaOfferModel(ArenaOfferConfig config, int arenaIndex) : OfferModel(config.Id), IArenaOfferModel
{
    public int ArenaIndex { get; } = arenaIndex;

    public FlagData Benefit { get; } = config.Benefit;

    public IReadOnlyList<EntityQuantity<IRewardable>> Products { get; } = config.Products.ToProducts();

    /// <summary>
    /// Not stored: it is worked out from the campaign progress at the start and set when a mission
    /// is completed.
    /// </summary>
    public bool IsAvailable { get; set; }

    public bool IsPurchased { get; set; }
}
