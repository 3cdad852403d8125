/*
 * Shows one prize in the details modal with its card, name and rarity, and with either a received
 * mark or its chance in the next draw. UIGachaDetailsModal supplies the finished figures, so only
 * their formatting happens here.
 */
using System.Globalization;

namespace Vortane.Core.UI.Screens.Gacha;

public sealed class UIGachaRewardDetailsCard : UICard<GachaRewardDetailsData>
{
    [Authored] private UIGenericCard _rewardCard = null!;
    [Authored] private Image _rewardBackground = null!;
    [Authored] private LocalText _itemNameLabel = null!;
    [Authored] private LocalText _rarityLabel = null!;
    [Authored] private Text _rarityText = null!;
    [Authored] private SceneObject _receivedBlock = null!;
    [Authored] private SceneObject _probabilityBlock = null!;
    [Authored] private Text _probabilityLabel = null!;
    [Authored] private GachaRarityColorMap _rarityColors = null!;
    [Authored] private GachaRaritySpriteMap _raritySprites = null!;

    protected override void UpdateLayout()
    {
        _rewardCard.SetData(Data.RewardCard);
        _itemNameLabel.Term = Data.RewardCard.Entity.Name;
        _rewardBackground.Sprite = _raritySprites.Get(Data.Reward.Rarity);
        _rarityLabel.Term = Data.Reward.Rarity.ToTerm();
        _rarityText.Color = _rarityColors.Get(Data.Reward.Rarity);
        _receivedBlock.Active = Data.Collected;
        // The opposite of the received block, so exactly one of the two is active.
        _probabilityBlock.Active = !Data.Collected;
        // At most two decimals, with a point in every culture: 33.333 becomes "33.33%" and 12.5
        // becomes "12.5%".
        _probabilityLabel.Content = string.Create(CultureInfo.InvariantCulture, $"{Data.Percentage:0.##}%");
    }
}
