/*
 * Shows a wave's reward cards, and the card of a mission if one is set, as locked, ready to
 * collect or collected. Constructor has to hand over the pool before SetRewards, and the rewards
 * and the mission have to be set before the state methods, which read them. Without rewards there
 * is nothing to collect, so completion leads straight to the check mark. Otherwise completion, at
 * once or animated, offers the button, and SetCollected then replaces it with checks on the cards.
 */
namespace Vortane.Core.UI.Screens;

/// <summary>A wave with what it gives. The last one of a mission also shows which mission it opens, and may give nothing else.</summary>
public sealed class UICampaignWaveRewardsContainer : UICampaignWaveContainer, ISmoothCompletable
{
    [Authored] private UIWaveContainerLock _lock = null!;
    [Authored] private Transform _rewardsContainer = null!;
    [Authored] private Image _outline = null!;
    [Authored] private CanvasGroup _collectButtonCanvasGroup = null!;
    [Authored] private Button _collectButton = null!;
    [Authored] private UIMissionCard _missionCard = null!;
    [Authored] private UICampaignMissionProgressSettings _settings = null!;

    private readonly List<UIGenericCard> _cards = [];
    private IPool<UIGenericCard> _cardsPool = null!;
    private RewardCardDataFactory _cardDataFactory = null!;
    private IReadOnlyList<EntityQuantity<IRewardable>> _rewards = [];
    private ICampaignMissionProgressModel? _mission;

    public event Action<UICampaignWaveRewardsContainer>? CollectRewardsClicked;

    /// <summary>Called by the list, which makes many of these.</summary>
    public void Constructor(IPool<UIGenericCard> cardsPool, RewardCardDataFactory cardDataFactory) => (_cardsPool, _cardDataFactory) = (cardsPool, cardDataFactory);

    public void SetRewards(IReadOnlyList<EntityQuantity<IRewardable>> rewards)
    {
        _rewards = rewards;
        // The old cards go back to the pool first, so a second call replaces them instead of
        // adding to them.
        ReleaseCards();
        foreach (var reward in rewards)
        {
            var card = _cardsPool.Get();
            card.SetData(_cardDataFactory.Create(reward));
            card.SceneObject.SetParent(_rewardsContainer.SceneObject, keepWorld: false);
            // Each card moves before the earlier ones, so rewards A, B, C stand as C, B, A among
            // the siblings, while the list keeps their order.
            card.Transform.ToFirstSibling();
            _cards.Add(card);
        }
    }

    public void SetMission(ICampaignMissionProgressModel? mission)
    {
        _mission = mission;
        _missionCard.SetActiveSelf(mission is not null);
        if (mission is not null)
            _missionCard.SetData(mission);
    }

    public override void SetCompleted(bool isCompleted)
    {
        if (_rewards.Count == 0)
        {
            _lock.SetLockActive(!isCompleted);
            _lock.SetCardChecks(isCompleted ? MissionCheck() : []);
            ShowOutline(false, 0);
            ShowMark(!isCompleted);
            ShowCollectButton(false);
            return;
        }

        _lock.SetActive(!isCompleted);
        _lock.SetLockActive(!isCompleted);
        _lock.SetCardChecks();
        ShowOutline(isCompleted, 1);
        // The mark on the bar stays and only changes its colour, because the check mark is left
        // for collected rewards.
        ShowMark(true);
        Serif.SetCompleted(isCompleted);
        ShowCollectButton(isCompleted);
    }

    public void SetCollected(bool isCollected)
    {
        // The cover comes back only to carry the checks on the cards; its lock image stays off.
        _lock.SetActive(isCollected);
        _lock.SetLockActive(false);
        _lock.SetCardChecks(isCollected ? [.. _cards.Select(card => card.Transform.Position), .. MissionCheck()] : []);
        ShowOutline(!isCollected, 1);
        Serif.SceneObject.Active = false;
        Check.Active = isCollected;
        ShowCollectButton(!isCollected);
    }

    public Tween SetCompletedSmooth()
    {
        _lock.SetCardChecks();
        ShowCollectButton(false);
        // The animation starts from the fully locked look, whatever was shown before, and these
        // setters also kill fades that are still running.
        _lock.SetActive(true);
        _lock.SetLockActive(true);
        if (_rewards.Count == 0)
        {
            ShowOutline(false, 0);
            Serif.SceneObject.Active = true;
            Check.Active = true;
            return _lock.SetLockActiveSmooth(false).OnEnd(() => _lock.SetCardChecks(MissionCheck()));
        }

        ShowMark(true);
        Serif.SetCompleted(true);
        // The outline starts active but at alpha 0, as does the button's group, so that the
        // sequence can fade them in.
        ShowOutline(true, 0);
        _collectButtonCanvasGroup.SceneObject.Active = true;
        // The cover goes while the outline appears, then the button follows, and it takes clicks
        // only once it is fully visible.
        return World.Tweens.Sequence()
            .Append(_lock.SetActiveSmooth(false))
            .Join(_outline.FadeTo(1, _settings.WaveContainerOutlineFadeDuration))
            .Append(_collectButtonCanvasGroup.FadeTo(1, _settings.WaveContainerButtonFadeDuration))
            .OnEnd(() => _collectButton.Interactable = true);
    }

    protected override void WhenStarted() => _collectButton.Clicked.Add(() => CollectRewardsClicked?.Invoke(this));

    /// <summary>
    /// The cards are borrowed from the pool, so they are given back when the container goes.
    /// </summary>
    protected override void WhenDestroyed() => ReleaseCards();

    private Vector3[] MissionCheck() => _mission is null ? [] : [_missionCard.Transform.Position];

    private void ShowOutline(bool isActive, float alpha)
    {
        _outline.SceneObject.Active = isActive;
        _outline.Color = _outline.Color with { A = alpha };
    }

    private void ShowCollectButton(bool isActive)
    {
        _collectButtonCanvasGroup.Alpha = isActive ? 1 : 0;
        _collectButtonCanvasGroup.SceneObject.Active = isActive;
        _collectButton.Interactable = isActive;
    }

    private void ReleaseCards() => _cardsPool.ReleaseAll(_cards);
}
