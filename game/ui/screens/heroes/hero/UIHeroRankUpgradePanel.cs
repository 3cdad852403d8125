/*
 * Shows what the next rank of a hero costs and improves, and reports the player's consent through
 * UpgradeClicked; paying and upgrading are left to the listener. Show with a hero fills the
 * window, opens it and registers a job that animates the button while the price can be paid. Hide
 * and WhenDestroyed unregister that job. SetData stores _model, which the event, the job and the
 * search for the improved ability all read.
 */
using System.Globalization;

namespace Vortane.Core.UI.Screens.HeroesMenu;

/// <summary>Asks before a hero gets a new rank: shows the price and the ability that improves.</summary>
public sealed class UIHeroRankUpgradePanel : UIModalWindow, IWayOut
{
    [Authored] private LocalText _currentLevel = null!;
    [Authored] private LocalText _nextLevel = null!;
    [Authored] private UIAbilityInfo _currentAbilityInfo = null!;
    [Authored] private UIAbilityInfo _nextAbilityInfo = null!;
    [Authored] private SceneObject _abilityLayout = null!;
    [Authored] private UIPriceWidget[] _upgradePrices = [];
    [Authored] private Button _cancelButton = null!;
    [Authored] private Button _upgradeButton = null!;
    [Authored] private UIButtonStrokeEffect _upgradeButtonEffect = null!;
    [Authored] private LocalText _description = null!;

    private HeroService _heroService = null!;
    private CurrencyService _currencyService = null!;
    private TickableJobService _jobService = null!;
    private HeroItemModel _model = null!;
    private UpgradeButtonStrokeEffectJob? _upgradeButtonsEffectJob;

    public event Action<HeroItemModel>? UpgradeClicked;

    IEnumerable<Button> IWayOut.Buttons => [_cancelButton];

    [Inject]
    public void Constructor(HeroService heroService, CurrencyService currencyService, TickableJobService jobService) =>
        (_heroService, _currencyService, _jobService) = (heroService, currencyService, jobService);

    /// <param name="hero">The next level has to be a new rank.</param>
    public void Show(HeroItemModel hero)
    {
        // Filled before the window opens, so a hero without a next level throws here and no window
        // with old contents appears.
        SetData(hero);
        Show();
        // A second Show without a Hide in between would otherwise lose the reference to the first
        // job, which would then stay registered for good.
        EndGleams();
        _upgradeButtonsEffectJob = new UpgradeButtonStrokeEffectJob(_heroService, _currencyService, () => _model, _upgradeButtonEffect);
        _jobService.RegisterJob(_upgradeButtonsEffectJob);
    }

    public override void Hide()
    {
        EndGleams();
        base.Hide();
    }

    public void SetData(HeroItemModel model)
    {
        // Has to be set before SetAbilities runs, because FindAbility takes the rank from _model
        // and not from a parameter.
        _model = model;
        var next = model.NextLevel ?? throw new InvalidOperationException($"'{model.Config.Id}' has no further rank to rise to.");
        _currentLevel.Set("LEVEL", model.GetUILevel().ToString(CultureInfo.InvariantCulture));
        _nextLevel.Set("LEVEL", (model.GetUILevel() + 1).ToString(CultureInfo.InvariantCulture));
        _description.Term = next.GetRankDescriptionTerm(model.Config.Name.Name);
        SetUpgradePrices(next.Prices);
        SetAbilities(next);
    }

    public void SetUpgradePrices(IReadOnlyList<Price> prices)
    {
        for (var i = 0; i < _upgradePrices.Length; i++)
        {
            // Widgets beyond the number of prices are switched off: with three widgets and two
            // prices, the third disappears. An empty list hides them all.
            _upgradePrices[i].SceneObject.Active = i < prices.Count;
            if (i < prices.Count)
                _upgradePrices[i].SetPrice(prices[i]);
        }
    }

    public void SetAbilities(UnitUpgradeLevelConfigData upgrade)
    {
        var (ability, rank) = FindAbility(upgrade);
        _abilityLayout.Active = ability is not null;
        if (ability is null)
            return;
        // Ranks count from 0, so the present one is shown as rank + 1 and the one to come as rank
        // + 2. An ability at rank 0 goes from 1 to 2.
        _currentAbilityInfo.SetInfo(ability, rank + 1);
        _nextAbilityInfo.SetInfo(ability, rank + 2);
    }

    protected override void WhenEnabled()
    {
        _cancelButton.Clicked.Add(Hide);
        // A named method is passed so that WhenDisabled can remove an equal delegate. Two lambdas
        // with the same body would not match.
        _upgradeButton.Clicked.Add(RaiseUpgradeClicked);
    }

    protected override void WhenDisabled()
    {
        _cancelButton.Clicked.Remove(Hide);
        _upgradeButton.Clicked.Remove(RaiseUpgradeClicked);
    }

    protected override void WhenDestroyed() => EndGleams();

    private void RaiseUpgradeClicked() => UpgradeClicked?.Invoke(_model);

    private void EndGleams()
    {
        // Clearing the field afterwards makes repeated calls harmless, for example when Hide is
        // followed by WhenDestroyed.
        if (_upgradeButtonsEffectJob is not null)
            _jobService.UnregisterJob(_upgradeButtonsEffectJob);
        _upgradeButtonsEffectJob = null;
    }

    private (ImpactConfig? Ability, int Rank) FindAbility(UnitUpgradeLevelConfigData upgrade)
    {
        // The first match wins: the ultimate, then ability 0, then ability 1. If the level
        // improves none of them, the default tuple has a null ability, and SetAbilities hides the
        // layout.
        if (HeroService.GetUltimate(upgrade) is { } ultimate)
            return (ultimate, _heroService.GetHeroUltimateRank(_model));
        if (HeroService.GetAbility(upgrade, 0) is { } ability)
            return (ability, _heroService.GetHeroAbilityRank(_model));
        return HeroService.GetAbility(upgrade, 1) is { } extraAbility ? (extraAbility, _heroService.GetHeroExtraAbilityRank(_model)) : default;
    }

    /// <summary>Plays a gleam on the button while the player can pay.</summary>
    private sealed class UpgradeButtonStrokeEffectJob(
        HeroService heroService, CurrencyService currencyService, Func<HeroItemModel?> heroAccessor, UIButtonStrokeEffect upgradeEffect) : ITickableJob
    {
        public float TickInterval => 6;

        public void Tick()
        {
            // Everything is asked again at each tick, because the balance and the hero's level can
            // change while the window is open. Each of the prices has to be covered; with an empty
            // list the condition holds.
            if (heroAccessor() is { } hero && heroService.CanUpgradeLevel(hero.Id) && hero.NextLevel is { } next && Array.TrueForAll(next.Prices, currencyService.HasEnough))
                upgradeEffect.Run();
        }
    }
}
