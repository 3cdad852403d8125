/*
 * Chooses the card's background by rarity.
 */
namespace Vortane.Core.UI.Cards.Common.Builders;

public sealed class RarityCardBuilder : GenericCardBuilder<IRarityCardData>
{
    [Authored] private Image _background = null!;
    [Authored] private EntityRaritySpriteMap _rarityBackgrounds = null!;

    protected override void Build(IRarityCardData? data)
    {
        // Without a rarity, or a sprite for it, the background from the previous data stays.
        if (data?.Rarity is { } rarity && _rarityBackgrounds.TryGetValue(rarity, out var background) && background is not null)
            _background.Sprite = background;
    }
}
