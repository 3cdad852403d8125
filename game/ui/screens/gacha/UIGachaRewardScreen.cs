/*
 * Dresses the drawn prize with sprites for its rarity, plays a sound and lets the card grow into
 * view. UIGachaScreen activates the panel and then calls Initialize with the prize and a callback.
 * The close button only invokes that callback, so hiding the panel is left to the caller.
 */
namespace Vortane.Core.UI.Screens.Gacha;

/// <summary>Presents what was drawn. It is a panel of the gacha screen, which shows and hides it.</summary>
[UIScreenTemplate("UIGachaRewardScreen")]
public sealed class UIGachaRewardScreen : UIScreen
{
    [Authored] private UIGachaRewardCard _rewardCard = null!;
    [Authored] private LocalText _itemName = null!;
    [Authored] private Image _background = null!;
    [Authored] private Image _glow = null!;
    [Authored] private Button _closeButton = null!;
    [Authored] private UISmoothActivator? _smoothActivator;
    [Authored] private SoundClip _rewardAudioClip = null!;
    [Authored] private EntityRaritySpriteMap _rarityBackgroundSprites = null!;
    [Authored] private EntityRaritySpriteMap _rarityGlowSprites = null!;
    [Authored] private float _cardAnimationDuration = 0.5f;

    /// <summary>By how much the card stays enlarged.</summary>
    [Authored] private Vector3 _rewardScaleDelta = new(0.15f);

    private AudioService _audioService = null!;
    /// <summary>
    /// Null until Initialize has run; a press on the close button before that does nothing.
    /// </summary>
    private Action? _onClose;

    [Inject]
    public void ComponentConstructor(AudioService audioService) => _audioService = audioService;

    public void Initialize(GachaRewardCardData cardData, Action onClose)
    {
        _onClose = onClose;
        // A card without a rarity uses the sprites of None.
        var rarity = cardData.RewardCard.Rarity ?? EntityRarity.None;
        // Changes the caller's own object, and does so before it is assigned to the card, so that
        // the frame shows.
        cardData.Selected = true;
        _rewardCard.Data = cardData;
        _itemName.Term = cardData.RewardCard.Entity.Name;
        _background.Sprite = _rarityBackgroundSprites.Get(rarity);
        _glow.Sprite = _rarityGlowSprites.Get(rarity);
        _audioService.Fx.Play(_rewardAudioClip);
        // The card keeps its enlarged scale from the last showing, so it has to be reset for the
        // growth to be seen. With the default delta it ends at 1.15, after OutBack has briefly
        // overshot that.
        _rewardCard.Transform.LocalScale = Vector3.Zero;
        _rewardCard.Transform.ScaleTo(Vector3.One + _rewardScaleDelta, _cardAnimationDuration).Eased(Ease.OutBack);
    }

    protected override void WhenCreated() => _closeButton.Clicked.Add(Close);

    protected override void WhenEnabled() => _smoothActivator?.SetActive(true);

    private void Close() => _onClose?.Invoke();
}
