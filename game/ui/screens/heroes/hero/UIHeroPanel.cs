/*
 * Shows one hero's identity, level, damage and health, and decides which buttons fit the hero's
 * state. Init must come first: it stores the inventory that SetData asks about ownership and
 * payment, and registers a job that animates the buttons. SetData then replaces _model, which the
 * button events pass on and the job reads at each tick. The panel changes nothing itself; its
 * owner handles the events and calls SetData again with the new model.
 */
using System.Globalization;

namespace Vortane.Core.UI.Screens.HeroesMenu;

/// <summary>A hero's description and strength, and what the player can do with the hero.</summary>
public sealed class UIHeroPanel : SceneComponent
{
    private const float NewsScale = 1.3f;
    private const float NewsSeconds = 0.5f;

    [Authored] private Image _rarityBackground = null!;
    [Authored] private LocalText _rarityName = null!;
    [Authored] private LocalText _className = null!;
    [Authored] private LocalText _nameText = null!;
    [Authored] private Image _classIcon = null!;
    [Authored] private Text _damageText = null!;
    [Authored] private Text _levelText = null!;
    [Authored] private Text _healthText = null!;
    [Authored] private Button _upgradeButton = null!;
    [Authored] private Button _rankUpgradeButton = null!;
    [Authored] private Button _chooseButton = null!;
    [Authored] private Button _findButton = null!;
    [Authored] private Button _buyButton = null!;
    [Authored] private UIButtonStrokeEffect _upgradeButtonEffect = null!;
    [Authored] private UIButtonStrokeEffect _rankUpgradeButtonEffect = null!;
    [Authored] private UIButtonStrokeEffect _buyHeroButtonEffect = null!;
    [Authored] private UIPriceWidget _upgradePrice = null!;
    [Authored] private SceneObject _maxLevelReached = null!;
    [Authored] private HeroClassSpriteMap _heroClassIcons = null!;
    [Authored] private EntityRarityColorMap _rarityColors = null!;

    private readonly Subscriptions _subscriptions = new();
    private InventoryFacade _inventoryFacade = null!;
    private TickableJobService _jobService = null!;
    private HeroItemModel? _model;
    private ButtonStrokeEffectJob? _upgradeButtonsEffectJob;

    /// <summary>Each event has the hero that is shown.</summary>
    public event Action<HeroItemModel>? UpgradeClicked;

    /// <inheritdoc cref="UpgradeClicked"/>
    public event Action<HeroItemModel>? ChooseClicked;

    /// <inheritdoc cref="UpgradeClicked"/>
    public event Action<HeroItemModel>? FindClicked;

    /// <inheritdoc cref="UpgradeClicked"/>
    public event Action<HeroItemModel>? BuyClicked;

    public Button UpgradeButton => _upgradeButton;

    public void Init(InventoryFacade inventoryFacade, TickableJobService jobService)
    {
        (_inventoryFacade, _jobService) = (inventoryFacade, jobService);
        // The job gets a function and not the model, because SetData replaces _model and the job
        // outlives many heroes.
        _upgradeButtonsEffectJob = new ButtonStrokeEffectJob(inventoryFacade, () => _model, _upgradeButtonEffect, _rankUpgradeButtonEffect, _buyHeroButtonEffect);
        jobService.RegisterJob(_upgradeButtonsEffectJob);
    }

    public void SetData(HeroItemModel model, IReadOnlyUnitPropertiesProvider propertiesProvider)
    {
        // A changed number is only highlighted for the same hero.
        var isSame = _model?.Id == model.Id;
        // Replaced after the comparison above; the other way round, each hero would count as the
        // same one and switching heroes would animate the numbers.
        _model = model;
        ShowWho(model.Config);
        ShowNumber(_levelText, model.GetUILevel().ToString(CultureInfo.InvariantCulture), isSame);
        ShowNumber(_damageText, ToHundredths(propertiesProvider.RangeWeapon?.GetDamage(0) ?? 0), isSame);
        ShowNumber(_healthText, ToHundredths(propertiesProvider.Health), isSame);
        ShowDeeds(model);
    }

    protected override void WhenEnabled()
    {
        // Both upgrade buttons raise the same event. The listener tells a rank from a plain level
        // by the hero's NextLevel.
        _subscriptions.Add(_upgradeButton.Clicked, RaiseUpgradeClicked);
        _subscriptions.Add(_rankUpgradeButton.Clicked, RaiseUpgradeClicked);
        // The events pass _model without a check, so SetData has to run before a button can be
        // clicked.
        _subscriptions.Add(_chooseButton.Clicked, () => ChooseClicked?.Invoke(_model!));
        _subscriptions.Add(_findButton.Clicked, () => FindClicked?.Invoke(_model!));
        _subscriptions.Add(_buyButton.Clicked, () => BuyClicked?.Invoke(_model!));
    }

    /// <summary>
    /// Removes the click handlers that WhenEnabled adds again the next time; without this, one
    /// click would raise its event once for each time the panel was enabled.
    /// </summary>
    protected override void WhenDisabled() => _subscriptions.Dispose();

    protected override void WhenDestroyed()
    {
        // The job is null if Init was never called, and then there is no service to ask either.
        if (_upgradeButtonsEffectJob is not null)
            _jobService.UnregisterJob(_upgradeButtonsEffectJob);
    }

    /// <summary>
    /// More decimals would not help, and three of them look like thousands in languages that use the point for these.
    /// </summary>
    private static string ToHundredths(float number) => MathF.Round(number, 2).ToShortNotation();

    private static void ShowNumber(Text text, string number, bool isNews)
    {
        // Compares the formatted text, not the number: a change too small to alter the text causes
        // no animation. The text starts at 1.3 times its size and shrinks to 1 in half a second.
        // Tweens still running are ended first, or two of them would set the scale at once.
        if (isNews && text.Content != number)
        {
            text.World.Tweens.KillAll(text.Transform);
            text.Transform.LocalScale = new Vector3(NewsScale);
            text.Transform.ScaleTo(1, NewsSeconds);
        }

        text.Content = number;
    }

    private void RaiseUpgradeClicked() => UpgradeClicked?.Invoke(_model!);

    private void ShowWho(HeroItemConfig config)
    {
        _rarityBackground.Color = _rarityColors.Get(config.Rarity);
        _rarityName.Term = config.Rarity.ToTerm();
        _classIcon.Sprite = _heroClassIcons.Get(config.Class);
        _className.Term = config.Class.ToTerm();
        _nameText.Term = config.Name;
    }

    private void ShowDeeds(HeroItemModel model)
    {
        // An owned and selected hero can be upgraded or is at the top level, an owned hero who
        // isn't selected can be chosen, and a hero not yet owned can be bought if the price is at
        // hand and searched for if not. So the choose, find and buy buttons exclude one another.
        var owned = _inventoryFacade.IsHeroAvailable(model);
        var selected = owned && _inventoryFacade.IsHeroSelected(model);
        var affordable = _inventoryFacade.CanPayForHero(model.Config);
        var next = model.NextLevel;
        _upgradeButton.SceneObject.Active = selected && next is { IsRankUp: false };
        _rankUpgradeButton.SceneObject.Active = selected && next is { IsRankUp: true };
        _maxLevelReached.Active = selected && model.Level == model.MaxLevel;
        _chooseButton.SceneObject.Active = owned && !selected;
        _findButton.SceneObject.Active = !owned && !affordable;
        _buyButton.SceneObject.Active = !owned && affordable;
        if (next is null)
            return;
        _upgradePrice.SceneObject.Active = next.Prices.Length > 0;
        // Shows the first price of the next level; UIHeroRankUpgradePanel has room for several.
        if (next.Prices is [var price, ..])
            _upgradePrice.SetPrice(price);
    }

    /// <summary>Plays a gleam on the buttons that the player can afford.</summary>
    private sealed class ButtonStrokeEffectJob(
        InventoryFacade inventoryFacade, Func<HeroItemModel?> heroAccessor, UIButtonStrokeEffect upgradeEffect, UIButtonStrokeEffect rankUpgradeEffect, UIButtonStrokeEffect buyHeroEffect) : ITickableJob
    {
        public float TickInterval => 6;

        public void Tick()
        {
            // Skips the tick when no hero has been set yet, when the top level is reached or when
            // the next level can't be paid for.
            if (heroAccessor() is not { } hero || hero.Level >= hero.MaxLevel || !inventoryFacade.CanPayForHeroUpgrade(hero))
                return;
            foreach (var effect in new[] { upgradeEffect, rankUpgradeEffect, buyHeroEffect })
            {
                // The job stays registered while the panel is disabled, up to WhenDestroyed, so
                // buttons that are out of sight have to be skipped here.
                if (effect.SceneObject.ActiveInScene)
                    effect.Run();
            }
        }
    }
}
