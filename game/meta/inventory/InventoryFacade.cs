/*
 * Joins the hero, equipment, slot and currency services behind one set of questions and actions,
 * and keeps no state of its own. Purchases and upgrades test their conditions first and return
 * without a change if one fails. Upgrades pay through Pay, which can name a placement before it
 * deducts. Equipping, selecting a hero and the filtered lists all rest on
 * IsEquipmentFitsHeroClass, so a change to that rule reaches them all.
 */
namespace Vortane.Meta.Features.Inventory;

/// <summary>
/// The inventory as the menu and the battle see it: heroes, equipment, slots and what they cost, in one place.
/// Impossible requests are ignored silently: callers have to check before they offer something.
/// </summary>
public sealed class InventoryFacade(
    EquipmentService equipmentService,
    HeroService heroService,
    EquipmentSlotService slotService,
    CurrencyService currencyService,
    CurrencyPlacements currencyPlacements)
{
    // ---- heroes

    public IEnumerable<HeroItemModel> GetAllAvailableHeroes() => heroService.GetAll();

    /// <summary>
    /// Null while no hero is selected.
    /// </summary>
    public HeroItemModel? GetSelectedHero() => heroService.GetSelected();

    /// <summary>
    /// With no selection the left side is null, which equals no hero's identifier, so the answer is
    /// false.
    /// </summary>
    public bool IsHeroSelected(HeroItemModel hero) => GetSelectedHero()?.Id == hero.Id;

    public bool IsHeroAvailable(HeroItemModel hero) => heroService.Contains(hero.Id);

    /// <summary>
    /// The hero has to be owned and not selected yet, so SelectHero does nothing for the current
    /// hero.
    /// </summary>
    public bool CanHeroBeSelected(HeroItemModel hero) => IsHeroAvailable(hero) && !IsHeroSelected(hero);

    /// <summary>False for heroes who are only announced.</summary>
    public bool CanPayForHero(HeroItemConfig heroConfig) => heroConfig.Config is not null && currencyService.HasEnough(heroConfig.Price);

    public bool CanPayForHeroUpgrade(HeroItemModel hero) => CanPayForHeroUpgrade(hero, out _);

    /// <param name="missingCurrency">The first currency of which the player has too little.</param>
    public bool CanPayForHeroUpgrade(HeroItemModel hero, out CurrencyConfig? missingCurrency)
    {
        // Reads the next level without a test, so the hero must have one.
        missingCurrency = FindMissing(hero.NextLevel!.Prices);
        return missingCurrency is null;
    }

    public void BuyHero(HeroItemConfig heroConfig)
    {
        if (!CanPayForHero(heroConfig))
            return;
        heroService.Add(heroConfig.Id);
        currencyService.Deduct(heroConfig.Price);
    }

    public void UpgradeHero(HeroItemModel hero)
    {
        // The level is tested first, because the price test reads NextLevel.
        if (!heroService.CanUpgradeLevel(hero.Id) || !CanPayForHeroUpgrade(hero))
            return;
        heroService.Upgrade(hero.Id);
        Pay(hero.NextLevel!.Prices, currencyPlacements.GetPlacement(hero));
    }

    /// <summary>Items that the new hero can't use are taken out of their slots.</summary>
    public void SelectHero(HeroItemModel hero)
    {
        if (!CanHeroBeSelected(hero))
            return;
        heroService.Select(hero.Id);
        // Copied to an array, so that taking items out can't disturb the sequence being walked.
        foreach (var slot in GetAllSlots().ToArray())
        {
            // An empty slot has no item and is passed over, as are items that fit the new hero.
            if (FindItem(slot) is { } item && !IsEquipmentFitsHero(item, hero))
                slotService.UnequipEquipment(slot.Type);
        }
    }

    // ---- slots

    public IEnumerable<EquipmentSlotModel> GetAllSlots() => slotService.GetAll();

    public EquipmentSlotModel GetSlot(EquipmentType type) => slotService.Get(type);

    public bool CanSlotBeUpgraded(EquipmentType type) => slotService.CanBeUpgraded(type);

    /// <summary>Of the next level.</summary>
    public (Price SoftPrice, Price TokenPrice) GetSlotUpgradePrice(EquipmentType type)
    {
        var slot = GetSlot(type);
        // Upgrades is indexed by the level to be reached: a slot at level 3 reads entry 4. There
        // has to be a next level, which is why UpgradeSlot asks CanSlotBeUpgraded before it comes
        // here.
        var next = slot.Config.Upgrades[slot.Level + 1];
        return (next.SoftPrice, next.TokenPrice);
    }

    public bool CanPayForSlotUpgrade(EquipmentType type)
    {
        var (softPrice, tokenPrice) = GetSlotUpgradePrice(type);
        return FindMissing([softPrice, tokenPrice]) is null;
    }

    public void UpgradeSlot(EquipmentType type)
    {
        if (!CanSlotBeUpgraded(type) || !CanPayForSlotUpgrade(type))
            return;
        // Read before the upgrade, since afterwards the same call would give the price of the
        // level after.
        var (softPrice, tokenPrice) = GetSlotUpgradePrice(type);
        var placement = FindPlacement(GetSlot(type));
        slotService.Upgrade(type);
        Pay([softPrice, tokenPrice], placement);
    }

    /// <summary>Upgrades as often as the balances allow.</summary>
    public void FastUpgradeSlot(EquipmentType type)
    {
        var slot = GetSlot(type);
        // What all levels up to target cost together, by currency. It only ever holds totals that
        // the balances cover.
        var sums = new OrderedDictionary<string, long>();
        var target = slot.Level;
        while (target < slot.MaxLevel)
        {
            var next = slot.Config.Upgrades[target + 1];
            // The next level is tried on a copy, so one that proves too dear leaves sums at the
            // cost of the levels before it.
            var sumsWithNext = new OrderedDictionary<string, long>(sums);
            foreach (var price in new[] { next.SoftPrice, next.TokenPrice })
                sumsWithNext[price.CurrencyId] = sumsWithNext.GetValueOrDefault(price.CurrencyId) + price.Count;
            // Nothing is deducted yet, so the whole total is compared with the balance, not just
            // the last price. With 100 coins and levels at 40, 50 and 30, the totals are 40, 90
            // and 120: two levels are bought for 90.
            if (!sumsWithNext.All(sum => currencyService.HasEnough(sum.Key, sum.Value)))
                break;
            sums = sumsWithNext;
            target++;
        }

        // Covers both a slot at its highest level and a first level that is too dear.
        if (target == slot.Level)
            return;
        var placement = FindPlacement(slot);
        // The slot jumps to its target in one step, and each currency is then deducted once with
        // its total.
        slotService.UpgradeTo(type, target);
        foreach (var (currencyId, sum) in sums)
            Pay(currencyId, sum, placement);
    }

    // ---- equipment

    public bool IsEquipmentFitsHeroClass(EquipmentItemModel equipment, HeroClass heroClass) =>
        !equipment.Config.IsClassItem || equipment.Config.HeroClass == heroClass;

    public bool IsEquipmentFitsHero(EquipmentItemModel equipment, HeroItemModel hero) => IsEquipmentFitsHeroClass(equipment, hero.Config.Class);

    /// <summary>None if the hero can't use the item in the slot.</summary>
    public EquipmentItemModel? GetSlotEquipment(HeroItemModel hero, EquipmentType slotType) =>
        FindItem(GetSlot(slotType)) is { } item && IsEquipmentFitsHero(item, hero) ? item : null;

    /// <summary>
    /// Items are looked up while the result is enumerated, so a change of equipment before that
    /// shows in it. The level comes from the slot, not from the item.
    /// </summary>
    public IEnumerable<EquippedItem> GetEquippedItemsFiltered(HeroClass heroClass) =>
        from slot in GetAllSlots()
        let item = FindItem(slot)
        where item is not null && IsEquipmentFitsHeroClass(item, heroClass)
        select new EquippedItem(slot.Level, item);

    /// <summary>What the selected hero takes into battle.</summary>
    public IEnumerable<EquippedItem> GetEquippedItems() => GetEquippedItemsFiltered(SelectedHeroClass);

    /// <summary>
    /// Items that aren't bound to a class are in this list whatever the class.
    /// </summary>
    public IEnumerable<EquipmentItemModel> GetEquipmentsForHeroClass(HeroClass heroClass) =>
        equipmentService.GetAll().Where(item => IsEquipmentFitsHeroClass(item, heroClass));

    /// <summary>
    /// The exact opposite of GetEquipmentsForHeroClass, so items that aren't bound to a class never
    /// appear here.
    /// </summary>
    public IEnumerable<EquipmentItemModel> GetEquipmentsExceptHeroClass(HeroClass heroClass) =>
        equipmentService.GetAll().Where(item => !IsEquipmentFitsHeroClass(item, heroClass));

    public IEnumerable<EquipmentItemModel> GetEquipmentsForSelectedHeroClass() => GetEquipmentsForHeroClass(SelectedHeroClass);

    public IEnumerable<EquipmentItemModel> GetEquipmentsForOtherHeroesClass() => GetEquipmentsExceptHeroClass(SelectedHeroClass);

    public void EquipEquipment(HeroItemModel hero, EquipmentItemModel equipment)
    {
        // The item has to fit the hero and be owned; its own type decides the slot.
        if (IsEquipmentFitsHero(equipment, hero) && equipmentService.Contains(equipment.Id))
            slotService.EquipEquipment(equipment.Config.Type, equipment.Id);
    }

    public void UnequipEquipment(EquipmentItemModel equipment)
    {
        // If the slot holds another item, it is left alone, so an item that isn't worn can't push
        // out the one that is.
        if (GetSlot(equipment.Config.Type).EquipmentId == equipment.Id)
            slotService.UnequipEquipment(equipment.Config.Type);
    }

    // ---- currencies

    public IEnumerable<CurrencyModel> GetEquipmentTokens() => currencyService.GetAll().Where(currency => currency.Config is EquipmentTokenConfig);

    public CurrencyModel GetCurrency(string id) => currencyService.Get(id);

    /// <summary>
    /// Besides needing enough for one token, the test for more than 0 keeps ExchangeHeroFragment
    /// from dividing by zero.
    /// </summary>
    public bool CanExchangeHeroFragment(CurrencyModel currencyFrom) =>
        currencyFrom.Config is HeroFragmentTokenConfig { QuantityInOneClassToken: > 0 } fragment && currencyFrom.Count >= fragment.QuantityInOneClassToken;

    /// <summary>Exchanges a hero's fragments for class tokens and returns these; null if there are too few fragments.</summary>
    public EntityQuantity<HeroClassTokenConfig>? ExchangeHeroFragment(CurrencyModel currencyFrom)
    {
        if (!CanExchangeHeroFragment(currencyFrom) || currencyFrom.Config is not HeroFragmentTokenConfig fragment)
            return null;
        // The token is looked up by the class of the fragment's hero, before anything is deducted,
        // so a class without a token costs the player nothing.
        var classToken = currencyService.Configs.Values.OfType<HeroClassTokenConfig>().FirstOrDefault(token => token.Class == fragment.Hero.Class);
        if (classToken is null)
            return null;
        // Whole tokens only: 25 fragments at 10 a token give 2 tokens, cost 20 and leave 5.
        var count = currencyService.Get(fragment.Id).Count / fragment.QuantityInOneClassToken;
        currencyService.Deduct(fragment.Id, fragment.QuantityInOneClassToken * count);
        currencyService.Add(classToken.Id, count);
        return new EntityQuantity<HeroClassTokenConfig>(classToken, (int)count);
    }

    /// <summary>
    /// Without a selected hero the class is None, which still lets through items that aren't bound
    /// to a class.
    /// </summary>
    private HeroClass SelectedHeroClass => GetSelectedHero()?.Config.Class ?? HeroClass.None;

    /// <summary>
    /// Contains is asked first, so an empty slot or an item that is no longer owned gives null.
    /// </summary>
    private EquipmentItemModel? FindItem(EquipmentSlotModel slot) => equipmentService.Contains(slot.EquipmentId) ? equipmentService.Get(slot.EquipmentId) : null;

    /// <summary>
    /// Null for a slot without an owned item; Pay then deducts without registering a placement.
    /// </summary>
    private string? FindPlacement(EquipmentSlotModel slot) => equipmentService.Contains(slot.EquipmentId) ? currencyPlacements.GetPlacement(slot) : null;

    /// <summary>Two prices in the same currency are added up first.</summary>
    private CurrencyConfig? FindMissing(IReadOnlyList<Price> prices) => prices
        .GroupBy(price => price.Currency)
        .FirstOrDefault(sum => !currencyService.HasEnough(sum.Key.Id, sum.Sum(price => price.Count)))?.Key;

    private void Pay(IReadOnlyList<Price> prices, string? placement)
    {
        foreach (var price in prices)
            Pay(price.CurrencyId, price.Count, placement);
    }

    private void Pay(string currencyId, long count, string? placement)
    {
        // Registered right before the deduction, and again for each currency, so that every
        // deduction has its placement named ahead of it.
        if (placement is not null)
            currencyPlacements.RegisterPlacement(placement);
        currencyService.Deduct(currencyId, count);
    }
}
