/*
 * Shows one prize among the slots of the gacha screen. UIGachaRewardsAnimator changes the flags in
 * Data and assigns Data again to bring them into the layout.
 */
namespace Vortane.Core.UI.Screens.Gacha;

/// <summary>A prize of the round.</summary>
public sealed class UIGachaRewardSlot : UICard<GachaRewardSlotData>
{
    [Authored] private CanvasGroup _canvasGroup = null!;
    [Authored] private UIGachaRewardCard _rewardCard = null!;
    [Authored] private LocalText _itemName = null!;
    [Authored] private Image _rarityBackground = null!;
    [Authored] private LocalText _rarityTitle = null!;
    [Authored] private Image _highlight = null!;
    [Authored] private float _collectedAlpha = 0.2f;

    protected override void UpdateLayout()
    {
        _itemName.Term = Data.RewardCard.Entity.Name;
        _highlight.SceneObject.Active = Data.Highlighted;
        // A collected prize keeps its place and is only faded.
        _canvasGroup.Alpha = Data.Collected ? _collectedAlpha : 1;
        _rarityBackground.SceneObject.Active = !Data.Collected;
        _rarityTitle.SceneObject.Active = Data.Reward.Rarity != GachaRarity.Common;
        // The title is hidden for common prizes, so its term needs no update.
        if (Data.Reward.Rarity != GachaRarity.Common)
            _rarityTitle.Term = Data.Reward.Rarity.ToTerm();
        // The inner card draws the selection, so the flag has to be passed down at each update.
        _rewardCard.Data = new GachaRewardCardData { Reward = Data.Reward, RewardCard = Data.RewardCard, Selected = Data.Selected };
    }
}
