/*
 * Fills a card with a hero's name, rarity, class and 3D preview, then lets it grow and fade in
 * with a sound. The running tween doubles as the state of the window: a click is ignored while it
 * is set, and closes the window once it is null. Both the end of the animation and Hide clear it.
 */
namespace Vortane.Core.UI.Screens;

/// <summary>Introduces a hero that the player has just received.</summary>
public sealed class UIHeroRewardDisplayModal : SceneComponent, IClick
{
    [Authored] private UiRect _heroLayout = null!;
    [Authored] private CanvasGroup _cardCanvasGroup = null!;
    [Authored] private LocalText _nameText = null!;
    [Authored] private Image _rarityBackground = null!;
    [Authored] private LocalText _rarityName = null!;
    [Authored] private Image _classIcon = null!;
    [Authored] private LocalText _className = null!;
    [Authored] private UnitPreviewController _previewController = null!;
    [Authored] private SoundClip _rewardAudioClip = null!;
    [Authored] private float _animationDuration = 0.7f;
    [Authored] private HeroClassSpriteMap _heroClassIcons = null!;
    [Authored] private EntityRarityColorMap _rarityColors = null!;

    private AudioService _audioService = null!;
    private InventoryFacade _inventoryFacade = null!;
    private Tween? _tween;

    public event Action? CloseClicked;

    [Inject]
    public void Constructor(AudioService audioService, InventoryFacade inventoryFacade) => (_audioService, _inventoryFacade) = (audioService, inventoryFacade);

    /// <param name="cardData">Of a hero.</param>
    public void Show(RewardCardData cardData)
    {
        // Runs before anything becomes visible: an entity of another type, or a missing rarity or
        // class, throws here and the window stays as it was.
        Fill((HeroItemConfig)cardData.Entity, cardData.Rarity!.Value, cardData.HeroClass!.Value);
        SceneObject.Active = true;
        _heroLayout.LocalScale = Vector3.Zero;
        _cardCanvasGroup.Alpha = 0;
        // Show may be called again during the animation; the former tween would otherwise go on
        // changing the same scale and alpha.
        _tween?.Kill();
        var sequence = World.Tweens.Sequence();
        sequence.Append(_heroLayout.ScaleTo(1, _animationDuration).Eased(Ease.OutBack));
        // Join runs the fade alongside the scaling, so both take 0.7 seconds by default, not 1.4
        // in a row.
        sequence.Join(_cardCanvasGroup.FadeTo(1, _animationDuration).Eased(Ease.OutQuad));
        _tween = sequence.TiedTo(SceneObject).OnEnd(() => _tween = null);
        _audioService.Fx.Play(_rewardAudioClip);
    }

    public void Hide()
    {
        SceneObject.Active = false;
        _tween?.Kill();
        _tween = null;
    }

    void IClick.Click(PointerEvent? pointer)
    {
        if (_tween is not null)
            return;
        // Precedes the event, so a handler can call Show again without its window being hidden
        // afterwards.
        Hide();
        CloseClicked?.Invoke();
    }

    private void Fill(HeroItemConfig hero, EntityRarity rarity, HeroClass heroClass)
    {
        _rarityBackground.Color = _rarityColors.Get(rarity);
        _rarityName.Term = rarity.ToTerm();
        _classIcon.Sprite = _heroClassIcons.Get(heroClass);
        _className.Term = heroClass.ToTerm();
        _nameText.Term = hero.Name;
        _previewController.ShowUnit(hero.Config);
        // The hero holds the player's equipped range weapon, or its own default weapon if none is
        // equipped.
        _previewController.ShowUnitWeapon(_inventoryFacade.FindEquippedRangeWeapon() ?? hero.Config?.DefaultWeapon);
    }
}
