/*
 * Adds, removes, upgrades and selects heroes, and works out how far their abilities have been
 * improved. Changes go to the storage or the selection model first and raise their event
 * afterwards, so listeners already see the new state. Unknown identifiers and impossible levels
 * throw before anything changes. Ability ranks are not stored but derived from the hero's level
 * and its upgrade table on each call.
 */
namespace Vortane.Meta.Features.Inventory.Hero;

/// <summary>The player's heroes and the selected one. It charges nothing; <see cref="InventoryFacade"/> does.</summary>
public sealed class HeroService(InventoryItemStorage<HeroItemModel> storage, HeroSelectionModel selectionModel, HeroItemFactory factory)
{
    /// <summary>Each event has the identifier of the player's item, not that of its config.</summary>
    public event Action<string>? Selected;

    /// <inheritdoc cref="Selected"/>
    public event Action<string>? Added;

    /// <inheritdoc cref="Selected"/>
    public event Action<string>? Deleted;

    /// <inheritdoc cref="Selected"/>
    public event Action<string>? LevelUpgraded;

    public IReadOnlyDictionary<string, HeroItemConfig> Configs { get; private set; } = new Dictionary<string, HeroItemConfig>();

    public void Init(IReadOnlyDictionary<string, HeroItemConfig> heroConfigs) => Configs = heroConfigs;

    public IEnumerable<HeroItemModel> GetAll() => storage;

    public HeroItemModel Get(string id) => storage.Get(id);

    public bool TryGet(string id, [MaybeNullWhen(false)] out HeroItemModel model) => storage.TryGet(id, out model);

    public bool Contains(string id) => storage.Contains(id);

    public void Add(string configId) => Add(configId, 0);

    public void Add(string configId, int level)
    {
        var hero = factory.Create(configId, level);
        // Without a unit the hero has no upgrade table either, so level 0 would pass the next
        // check.
        if (hero.Config.Config is null)
            throw new ArgumentException($"Hero '{configId}' is only announced and not available yet");
        // With five entries in Levels the highest level is 4, so 5 is refused. A hero without a
        // table has 0 as its highest.
        if (level > hero.MaxLevel)
            throw new ArgumentException($"Hero '{configId}' not have upgrades for level '{level}'");
        storage.Add(hero);
        Added.Raise(hero.Id);
    }

    /// <summary>
    /// The selection is left as it is, even if it names this hero; GetSelected then falls back to
    /// the first one left.
    /// </summary>
    public void Delete(string id)
    {
        if (!storage.Contains(id))
            throw new ArgumentException($"Hero '{id}' not found");
        storage.Remove(id);
        Deleted.Raise(id);
    }

    public bool CanUpgradeLevel(string id) => CanUpgradeLevel(Find(id));

    public bool CanUpgradeLevel(HeroItemModel model) => model.Level < model.MaxLevel;

    public void Upgrade(string id)
    {
        var hero = Find(id);
        if (!CanUpgradeLevel(hero))
            throw new InvalidOperationException($"Cannot upgrade hero '{id}' '{hero.Config.Id}' max level reached");
        // Models are immutable, so a new one takes the place of the old under the same identifier,
        // and the selection stays valid.
        storage.Update(new HeroItemModel(id, hero.Config, hero.Level + 1));
        LevelUpgraded.Raise(id);
    }

    public void Select(string heroId)
    {
        if (!storage.Contains(heroId))
            throw new ArgumentException($"Hero with '{heroId}' not found");
        selectionModel.HeroId = heroId;
        Selected.Raise(heroId);
    }

    /// <summary>The first hero if the selected one no longer exists: without a hero no battle can start.</summary>
    public HeroItemModel? GetSelected() =>
        string.IsNullOrEmpty(selectionModel.HeroId) ? null
        : storage.TryGet(selectionModel.HeroId, out var hero) ? hero
        : storage.FirstOrDefault();

    public int GetHeroUltimateRank(HeroItemModel model) => GetHeroImpactRank(model, GetUltimate);

    /// <summary>
    /// Abilities are counted from 0, so the extra ability is number 1.
    /// </summary>
    public int GetHeroAbilityRank(HeroItemModel model, int abilityNumber = 0) => GetHeroImpactRank(model, level => GetAbility(level, abilityNumber));

    public int GetHeroExtraAbilityRank(HeroItemModel model) => GetHeroAbilityRank(model, 1);

    /// <summary>How often the hero's levels have improved an ability so far.</summary>
    public int GetHeroImpactRank(HeroItemModel model, Func<UnitUpgradeLevelConfigData, ImpactConfig?> impactConfigGetter) =>
        GetImpactConfigs(model, impactConfigGetter).Count();

    /// <summary>The hero's present ability; none while it still has the original one.</summary>
    public ImpactConfig? GetHeroImpactConfig(HeroItemModel model, Func<UnitUpgradeLevelConfigData, ImpactConfig?> impactConfigGetter) =>
        GetImpactConfigs(model, impactConfigGetter).LastOrDefault();

    public static ImpactConfig? GetUltimate(UnitUpgradeLevelConfigData level) => level.UpgradingImpactRoster?.Ultimate?.Config;

    /// <summary>
    /// Gives null when the level has no roster or no ability with this number, which
    /// GetImpactConfigs then drops.
    /// </summary>
    public static ImpactConfig? GetAbility(UnitUpgradeLevelConfigData level, int number) => level.UpgradingImpactRoster?.Abilities?.ElementAtOrDefault(number)?.Config;

    /// <summary>
    /// Lists the improvements reached so far, oldest first, so their count is the rank and the last
    /// is the present one. TakeWhile stops at the first level above the hero's, which needs Levels
    /// in ascending order. For a hero at level 3 with improving rank-ups at 2 and 4, only the one
    /// at 2 is taken: rank 1. OfType drops the nulls of rank-ups that leave this ability alone.
    /// </summary>
    private static IEnumerable<ImpactConfig> GetImpactConfigs(HeroItemModel model, Func<UnitUpgradeLevelConfigData, ImpactConfig?> getter) =>
        model.Levels
            .TakeWhile(level => level.Level <= model.Level)
            .Where(level => level is { IsRankUp: true, AreImpactsUpgrading: true })
            .Select(getter)
            .OfType<ImpactConfig>();

    private HeroItemModel Find(string id) => storage.TryGet(id, out var hero) ? hero : throw new ArgumentException($"Hero {id}' not found");
}
