/*
 * Shows the generic card of a prize with a selection frame, whose sprite follows the card's badge
 * and whose colour follows the prize's rarity.
 */
namespace Vortane.Core.UI.Screens.Gacha;

public sealed class UIGachaRewardCard : UICard<GachaRewardCardData>
{
    [Authored] private UIGenericCard _rewardCard = null!;
    [Authored] private Image _selection = null!;
    [Authored] private Sprite _symmetrySelectionSprite = null!;
    [Authored] private Sprite _asymmetrySelectionSprite = null!;
    [Authored] private Color _rareSelectionColor = Color.White;

    protected override void UpdateLayout()
    {
        _rewardCard.SetData(Data.RewardCard);
        _selection.SceneObject.Active = Data.Selected;
        // An equipment type or a hero class alone is enough to call for the asymmetric frame.
        var hasBadge = Data.RewardCard.EquipmentType is not null || Data.RewardCard.HeroClass is not null;
        _selection.Sprite = hasBadge ? _asymmetrySelectionSprite : _symmetrySelectionSprite;
        _selection.Color = Data.Reward.Rarity == GachaRarity.Common ? Color.White : _rareSelectionColor;
    }
}
