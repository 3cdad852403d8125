/*
 * Maps arena card types to background sprites, where null is allowed.
 */
namespace Vortane.Core.UI.Screens.Shop;

public sealed class ArenaOfferBackgroundTypeMap : EnumMap<UIArenaOfferCard.CardType, Sprite?>;
