/*
 * Builds one card for each configured daily reward and refreshes the cards about once a second. A
 * press either collects the reward and shows what was granted in one of two modals, or tells in a
 * toast how long a locked reward still takes. WhenStarted has to fill the cards before it calls
 * Follow, because the first pass of the loop gives them the Data that the scrolling step and Press
 * read.
 */
namespace Vortane.Core.UI.Screens;

/// <summary>The daily rewards of a new player's first days.</summary>
[UIScreenTemplate("UIDailyRewardScreen")]
public sealed class UIDailyRewardScreen : UIScreen
{
    [Authored] private UiRect _cardsParent = null!;
    [Authored] private ScrollView _scrollRect = null!;
    [Authored] private UIDailyRewardCard _cardTemplate = null!;
    [Authored] private UIRewardsDisplayModal _rewardsModal = null!;
    [Authored] private UIHeroRewardDisplayModal _heroRewardModal = null!;
    [Authored] private Term _rewardLockedToastTerm;

    /// <summary>
    /// Keyed by config and kept in the order of the service's Configs. Adding the same config twice
    /// would throw.
    /// </summary>
    private readonly OrderedDictionary<DailyRewardConfig, UIDailyRewardCard> _cards = [];
    private ITemplateFactory _templateFactory = null!;
    private DailyRewardService _dailyRewardService = null!;
    private RewardCardDataFactory _rewardCardDataFactory = null!;
    private IToastService _toastService = null!;
    private ITimeService _timeService = null!;

    [Inject]
    public void ComponentConstructor(
        ITemplateFactory templateFactory, DailyRewardService dailyRewardService, RewardCardDataFactory rewardCardDataFactory, IToastService toastService, ITimeService timeService)
    {
        _templateFactory = templateFactory;
        _dailyRewardService = dailyRewardService;
        _rewardCardDataFactory = rewardCardDataFactory;
        _toastService = toastService;
        _timeService = timeService;
    }

    protected override void WhenStarted()
    {
        HideRewards();
        _rewardsModal.CloseClicked += HideRewards;
        _heroRewardModal.CloseClicked += HideRewards;
        foreach (var config in _dailyRewardService.Configs)
        {
            var card = _templateFactory.Instantiate(_cardTemplate, _cardsParent);
            card.Clicked += Press;
            _cards.Add(config, card);
        }

        Follow();
        // Relies on Follow having already run the first UpdateCards, because a card has no status
        // before that. With no ready reward the scroll position stays as it is.
        if (_cards.Values.FirstOrDefault(card => card.Data.Status == DailyRewardStatus.Ready) is { } ready)
            ScrollRectUtils.FocusOn(_scrollRect, (UiRect)ready.Transform);
    }

    /// <summary>Another screen above this one has stopped the countdowns.</summary>
    protected override void WhenEnabled()
    {
        // Without cards, WhenStarted is still to come and starts the loop itself; starting one
        // here too would leave two running.
        if (_cards.Count > 0)
            Follow();
    }

    private void Follow() => this.Run(FollowTime);

    private void HideRewards()
    {
        _rewardsModal.Hide();
        _heroRewardModal.Hide();
    }

    private async Task FollowTime(CancellationToken token)
    {
        while (true)
        {
            // Updating before the wait fills the cards at once instead of a second later.
            UpdateCards();
            await Wait.RealSeconds(1, token);
        }
    }

    private void UpdateCards()
    {
        foreach (var (config, card) in _cards)
        {
            card.Data = new DailyRewardCardData(config)
            {
                Time = TimeLeft(config),
                Status = _dailyRewardService.GetStatus(config),
                RewardCard = _rewardCardDataFactory.Create(config.Reward, config.Reward.Count),
            };
        }
    }

    /// <summary>
    /// Turns negative once the unlock time has passed: unlocked at 12:00 and asked at 12:05, it
    /// gives minus five minutes.
    /// </summary>
    private TimeSpan TimeLeft(DailyRewardConfig config) => _dailyRewardService.GetUnlockTime(config) - _timeService.UtcNow;

    private void Press(UIDailyRewardCard card)
    {
        var config = card.Data.Config;
        // Asks the service again, since the status on the card can be a second old.
        if (_dailyRewardService.CanCollect(config))
        {
            var granted = _dailyRewardService.Collect(config);
            // Shows the collected state now rather than at the next pass of the loop.
            UpdateCards();
            ShowRewards([.. granted.Select(_rewardCardDataFactory.Create)]);
        }
        else if (card.Data.Status == DailyRewardStatus.Locked)
        {
            _toastService.Show(_rewardLockedToastTerm.Name, new TextValue("TIME", TimeLeft(config).ToToastNotation()));
        }
    }

    private void ShowRewards(RewardCardData[] cards)
    {
        // Only a grant of exactly one hero gets the hero modal. A hero together with a second
        // reward goes to the general one, as does an empty grant.
        if (cards is [{ Entity: HeroItemConfig } hero])
            _heroRewardModal.Show(hero);
        else
            _rewardsModal.Show(cards);
    }
}
