/*
 * Shows a reward on one of two generic cards, the large one for heroes and the small one for the
 * rest, and dresses it by its status. UpdateLayout takes everything from Data: it switches the
 * cards, then ShowFrames fits the cell and the frames to the chosen card, and ShowTime picks the
 * timer or the ready layout. A click is reported through Clicked whatever the status, so the
 * listener has to check it.
 */
namespace Vortane.Core.UI.Screens;

/// <summary>One of the rewards for new players. Heroes stand on a large card, with a few words about them.</summary>
public sealed class UIDailyRewardCard : UICard<DailyRewardCardData>
{
    [Authored] private UIGenericCard _genericSmallRewardCard = null!;
    [Authored] private UIGenericCard _genericLargeRewardCard = null!;
    [Authored] private Button _button = null!;
    [Authored] private Text _timerText = null!;
    [Authored] private LocalText _timerParams = null!;
    [Authored] private SceneObject _readyLayout = null!;
    [Authored] private Transform _headLayout = null!;
    [Authored] private LocalText _name = null!;
    [Authored] private SceneObject _nameLayout = null!;
    [Authored] private LocalText _description = null!;
    [Authored] private LayoutElement _layoutElement = null!;
    [Authored] private Image _selection = null!;
    [Authored] private Image _collected = null!;
    [Authored] private Image _rarityBackground = null!;
    [Authored] private Sprite _symmetrySelectionSprite = null!;
    [Authored] private Sprite _asymmetrySelectionSprite = null!;
    [Authored] private Sprite _symmetryCollectedSprite = null!;
    [Authored] private Sprite _asymmetryCollectedSprite = null!;
    [Authored] private Color _largeCardTextColor = Color.White;
    [Authored] private EntityRarityColorMap _rarityColors = null!;
    [Authored] private float _largeHeadScale = 1.2f;

    public event Action<UIDailyRewardCard>? Clicked;

    protected override void WhenCreated() => _button.Clicked.Add(() => Clicked?.Invoke(this));

    protected override void UpdateLayout()
    {
        var isLarge = Data.Config.Reward.Kind == EntityKind.Hero;
        var card = isLarge ? _genericLargeRewardCard : _genericSmallRewardCard;
        // Both cards are switched on each update, so the same object can go from a hero to a small
        // reward and back.
        _genericSmallRewardCard.SceneObject.Active = !isLarge;
        _genericLargeRewardCard.SceneObject.Active = isLarge;
        card.SetData(Data.RewardCard);
        ShowFrames(card);
        ShowTime(isLarge);
        _headLayout.LocalScale = new Vector3(isLarge ? _largeHeadScale : 1);
        _nameLayout.Active = isLarge;
        // A collected hero keeps the name but loses the description and the rarity background.
        var isDescribed = isLarge && Data.Status != DailyRewardStatus.Collected;
        _rarityBackground.SceneObject.Active = isDescribed;
        _description.SceneObject.Active = isDescribed;
        if (!isLarge)
            return;
        if (Data.RewardCard.Rarity is { } rarity)
            _rarityBackground.Color = _rarityColors.Get(rarity);
        _name.Term = Data.RewardCard.Entity.Name;
    }

    private void ShowFrames(UIGenericCard card)
    {
        var rect = (UiRect)card.Transform;
        // The rect's size doesn't include its scale, so a card 300 wide at a scale of 0.5 has to
        // ask the layout for 150.
        _layoutElement.PreferredWidth = rect.Size.X * rect.LocalScale.X;
        _layoutElement.PreferredHeight = rect.Size.Y * rect.LocalScale.Y;
        // One of the two values is enough to choose the asymmetric sprites, for the selection and
        // the collected frame alike.
        var hasBadge = Data.RewardCard.EquipmentType is not null || Data.RewardCard.HeroClass is not null;
        _selection.Transform.LocalScale = rect.LocalScale;
        _selection.Sprite = hasBadge ? _asymmetrySelectionSprite : _symmetrySelectionSprite;
        // Ready shows this frame, Collected the other one, and Locked neither.
        _selection.SceneObject.Active = Data.Status == DailyRewardStatus.Ready;
        _collected.Transform.LocalScale = rect.LocalScale;
        _collected.Sprite = hasBadge ? _asymmetryCollectedSprite : _symmetryCollectedSprite;
        _collected.SceneObject.Active = Data.Status == DailyRewardStatus.Collected;
    }

    private void ShowTime(bool isLarge)
    {
        var isLocked = Data.Status == DailyRewardStatus.Locked;
        _timerText.SceneObject.Active = isLocked;
        _readyLayout.Active = Data.Status == DailyRewardStatus.Ready;
        if (!isLocked)
            return;
        _timerParams.Set("TIME", Data.Time.ToCardNotation());
        // White is set again for small cards, because the text may still have the large card's
        // colour from an earlier update.
        _timerText.Color = isLarge ? _largeCardTextColor : Color.White;
    }
}
