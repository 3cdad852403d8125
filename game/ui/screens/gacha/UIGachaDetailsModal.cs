/*
 * Rebuilds its prize cards each time the modal window raises Shown, so that received marks and
 * chances match the present state of the round. CurrentGacha has to be set before that, because
 * RefreshRewards reads its rewards and its id. RefreshRewards works out one total weight and hands
 * it to InitReward for each prize.
 */
namespace Vortane.Core.UI.Screens.Gacha;

/// <summary>All prizes of the round, and how likely the next draw brings each.</summary>
public sealed class UIGachaDetailsModal : SceneComponent
{
    [Authored] private UIModalWindow _modalWindow = null!;
    [Authored] private UiRect _rewardDetailsParent = null!;
    [Authored] private UIGachaRewardDetailsCard _cardTemplate = null!;

    private GachaService _gachaService = null!;
    private ITemplateFactory _templateFactory = null!;
    private GachaRewardCardFactory _rewardCardFactory = null!;

    public List<UIGachaRewardDetailsCard> Cards { get; } = [];

    public UIModalWindow ModalWindow => _modalWindow;

    public IGachaModel CurrentGacha { get; set; } = null!;

    [Inject]
    public void Inject(GachaService gachaService, ITemplateFactory templateFactory, GachaRewardCardFactory rewardCardFactory) =>
        (_gachaService, _templateFactory, _rewardCardFactory) = (gachaService, templateFactory, rewardCardFactory);

    public void RefreshRewards()
    {
        foreach (var card in Cards)
        {
            // Takes the old card out of view even if its destruction completes later.
            card.SceneObject.Active = false;
            card.SceneObject.Destroy();
        }

        Cards.Clear();
        // Collected prizes don't count. With weights 50, 30 and 20 and the first one collected,
        // the total is 50 and the others get 60% and 40%. The collected one gets a figure too, but
        // its card hides the probability block.
        var totalWeight = CurrentGacha.Rewards.Where(reward => !IsCollected(reward)).Sum(reward => reward.Weight);
        foreach (var reward in CurrentGacha.Rewards)
            InitReward(reward, totalWeight);
    }

    public void InitReward(GachaRewardModel rewardModel, float totalWeight)
    {
        var card = _templateFactory.Instantiate(_cardTemplate, _rewardDetailsParent);
        Cards.Add(card);
        card.Data = new GachaRewardDetailsData
        {
            Reward = rewardModel,
            RewardCard = _rewardCardFactory.Create(rewardModel.Reward),
            Collected = IsCollected(rewardModel),
            Percentage = rewardModel.Weight / totalWeight * 100,
        };
        card.SceneObject.Active = true;
    }

    protected override void WhenCreated() => _modalWindow.Shown.Add(RefreshRewards);

    private bool IsCollected(GachaRewardModel reward) => _gachaService.IsRewardCollected(CurrentGacha.Id, reward.Index);
}
