namespace Vortane.Core.UI.Screens;

/// <summary>Shows the player's rewards on cards that appear one after the other.</summary>
public sealed class UIRewardsDisplayModal : SceneComponent, IClick
{
    [Authored] private GridGroup _cardsContainer = null!;
    [Authored] private SoundClip _rewardAudioClip = null!;
    [Authored] private int _maxColumnsCount = 8;

    /// <summary>Seconds for growing and settling together.</summary>
    [Authored] private float _cardAnimationDuration = 0.85f;

    /// <summary>By how much a card is enlarged before it gets its normal size.</summary>
    [Authored] private Vector3 _rewardScaleDelta = new(0.3f);

    /// <summary>A click while the cards appear shows them all at once, and does not close the window.</summary>
    [Authored] private bool _skipAnimationOnClick = true;

    [Authored] private bool _autoHide;

    private readonly List<UIGenericCard> _cards = [];
    private UIGenericCardPool _cardsPool = null!;
    private AudioService _audioService = null!;
    private Sequence? _cardsTween;

    public event Action? CloseClicked;

    [Inject]
    public void Constructor(UIGenericCardPool cardsPool, AudioService audioService)
    {
        _cardsPool = cardsPool;
        _audioService = audioService;
    }

    /// <summary>Adds its cards to those that are shown already.</summary>
    public void Show(RewardCardData[] cardsData)
    {
        var cards = GroupCardsData(cardsData);
        SceneObject.Active = true;
        _cardsContainer.Constraint = GridConstraint.FixedColumnCount;
        _cardsContainer.ConstraintCount = Math.Min(_maxColumnsCount, cards.Length);
        _cardsTween = World.Tweens.Sequence();
        foreach (var data in cards)
        {
            var card = _cardsPool.Get();
            card.SetData(data);
            card.SceneObject.SetParent(_cardsContainer.SceneObject, keepWorld: false);
            _cards.Add(card);
            _cardsTween.Append(PopIn(card.Transform));
        }

        _audioService.Fx.Play(_rewardAudioClip);
    }

    public void Hide()
    {
        ReleaseCards();
        SceneObject.Active = false;
    }

    void IClick.Click(PointerEvent? pointer)
    {
        if (_skipAnimationOnClick && _cardsTween is { IsOver: false })
        {
            _cardsTween.Complete();
            return;
        }

        if (_autoHide)
            Hide();
        CloseClicked?.Invoke();
    }

    protected override void WhenDestroyed() => ReleaseCards();

    /// <summary>One card for each item, with the sum of its counts; items without a count stay separate.</summary>
    private static RewardCardData[] GroupCardsData(RewardCardData[] cardsData)
    {
        var grouped = new List<RewardCardData>();
        foreach (var data in cardsData)
        {
            var former = data.Count is null ? null : grouped.Find(other => other.Entity.Id == data.Entity.Id);
            if (former is null)
                grouped.Add(data);
            else
                former.Count += data.Count;
        }

        return [.. grouped];
    }

    private Tween PopIn(Transform card)
    {
        var half = _cardAnimationDuration / 2;
        card.LocalScale = Vector3.Zero;
        return card.ScaleTo(Vector3.One + _rewardScaleDelta, half).OnEnd(() => card.ScaleTo(1, half));
    }

    private void ReleaseCards()
    {
        _cardsTween?.Complete();
        _cardsTween?.Kill();
        _cardsTween = null;
        _cardsPool.ReleaseAll(_cards);
    }
}
