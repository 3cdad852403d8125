/*
 * Loads the real economy files and checks that what one of them leads players to is provided by
 * another. The single test runs four groups of checks over shop, tokens, hero fragments and
 * bonuses. All finds the configs of a type, and Check collects problems in _broken without
 * stopping, so one run reports every gap.
 */
namespace Vortane.Tests;

/// <summary>Checks across the files of the economy: each may rely on values in others.</summary>
public sealed class EconomyContentTests
{
    private readonly ShopConfig _shop = GameContent.All.LoadNow<ShopConfig>("configs/shop");
    private readonly CurrencyConfig[] _currencies = All<CurrencyConfig>();
    private readonly List<string> _broken = [];

    [Fact]
    public void NothingIsMissingThatSomebodyCountsOn()
    {
        CheckShop();
        CheckTokens();
        CheckFragments();
        CheckBonuses();
        Assert.True(_broken.Count == 0, string.Join("\n", _broken));
    }

    /// <summary>
    /// Loads everything under the folder and then picks by type, because an address doesn't tell
    /// the type. A narrower folder saves loading the rest.
    /// </summary>
    private static T[] All<T>(string folder = "configs/") where T : class =>
        [.. GameContent.All.Addresses.Where(address => address.StartsWith(folder)).Select(GameContent.All.LoadNow<object>).OfType<T>()];

    private void CheckShop()
    {
        // Gathers the ids of all products in the daily offers, so that each token can be looked up
        // among them.
        var daily = _shop.DailyOffers.Offers.SelectMany(offer => offer.Products).Select(product => product.Entity.RawEntity.Id).ToHashSet();
        foreach (var currency in _currencies.Where(currency => currency is EquipmentTokenConfig or HeroClassTokenConfig))
            Check(daily.Contains(currency.Id), $"Whoever lacks '{currency.Id}' is led to the daily offers, and none sells it.");
        Check(
            _shop.SetOffers.DailySets.Offers.SelectMany(offer => offer.Products).Any(product => product.RawEntity.Id == "GACHA_CURRENCY"),
            "Whoever lacks tickets is led to the daily sets, and none holds any.");
        // Such an offer can be had for an advertisement a limited number of times; after that only
        // a price keeps it on sale.
        foreach (var offer in _shop.SilverOffers.Offers.Where(offer => offer.LimitedAdPurchase))
            Check(offer.Price is not null, $"'{offer.Id}' needs a price for when its posters are used up.");
        foreach (var offer in _shop.CaseOffers.Offers)
            Check(offer.Reward.EquipmentRosters.Length > 0, $"'{offer.Id}' has no equipment whose chances could be shown.");
        Check(_shop.CaseOffers.Offers.Any(offer => offer.EnableFreeDraw), "The lessons need a case that is free once.");
    }

    private void CheckTokens()
    {
        // Tokens belong to a class, not to a hero, so one token serves all heroes of its class.
        foreach (var hero in All<HeroItemConfig>("configs/heroes/"))
            Check(_currencies.OfType<HeroClassTokenConfig>().Any(token => token.Class == hero.Class), $"Whoever gets '{hero.Id}' twice gets nothing: her class has no token.");
        var slots = All<EquipmentSlotConfig>();
        foreach (var item in All<EquipmentItemConfig>())
            Check(slots.Any(slot => slot.Type == item.Type), $"There is no slot for '{item.Id}'.");
    }

    /// <summary>Players see two decimals: a smaller bonus reads "+0", and a higher rarity looks no better.</summary>
    private void CheckBonuses()
    {
        foreach (var item in All<EquipmentItemConfig>())
        {
            // Rarities with equal bonuses are merged first, so they are not reported. What remains
            // differs in value and must differ in text: if 0.001 and 0.002 both read "+0", one
            // text stands against two bonuses, and the item is reported.
            var bonuses = item.RarityProperties.Select(rarity => rarity.PersistentProperty).Where(bonus => bonus.IsValid).Select(bonus => bonus.Property).Distinct().ToArray();
            var shown = bonuses.Select(bonus => bonus.ToChangingStringValue()).ToArray();
            Check(shown.Distinct().Count() == bonuses.Length, $"Different bonuses of '{item.Id}' are shown alike: {string.Join(", ", shown)}.");
        }
    }

    private void CheckFragments()
    {
        // Flattens missions, their waves and the rewards of those into one set of ids that can be
        // won in the campaign.
        var won = All<CampaignMissionRewardsConfig>().SelectMany(mission => mission.Rewards).SelectMany(wave => wave.Rewards).Select(reward => reward.RawEntity.Id).ToHashSet();
        // Heroes that a player owns from the start need no fragments, so theirs may be missing.
        var own = GameContent.All.LoadNow<InventorySeedConfig>("configs/seed").HeroSeeds.Select(seed => seed.Hero).ToHashSet();
        foreach (var fragment in _currencies.OfType<HeroFragmentTokenConfig>().Where(fragment => !own.Contains(fragment.Hero)))
            Check(won.Contains(fragment.Id), $"Whoever looks for '{fragment.Id}' is led to the campaign, and no wave gives any.");
    }

    /// <summary>
    /// Takes the condition that should hold, and the sentence to report if it doesn't.
    /// </summary>
    private void Check(bool isRight, string problem)
    {
        if (!isRight)
            _broken.Add(problem);
    }
}
