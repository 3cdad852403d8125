/*
 * Checks what the reward collector hands out and that the player really owns it afterwards. The
 * tests collect through the service inside `_player.Run`, then compare both the returned list and
 * the difference in holdings, which `Count` or the balances give before and after. The growth of
 * currency packs is tested apart from the player, on a converter with a campaign built by hand.
 */
namespace Vortane.Tests.Rewards;

public sealed class RewardCollectorTests : IDisposable
{
    private readonly TestPlayer _player = new();

    public void Dispose() => _player.Dispose();

    [Theory]
    [InlineData("a currency", "SOFT_CURRENCY", 30, "SOFT_CURRENCY 30")]
    [InlineData("a new hero, once however many", "boje", 3, "boje 1")]
    [InlineData("a hero he has: her class's token", "fenna", 2, "striker-token 1")]
    [InlineData("another hero he has: hers", "boje", 1, "tank-token 1")]
    [InlineData("two items", "cork-vest", 2, "cork-vest 2")]
    public void GrantsAtTheCall(string why, string id, int count, string expected)
    {
        // The text of the row steers the setup: a row starting with "another" gives him the hero
        // first. Fenna's row does not, so the test player must own her from the start.
        if (why.StartsWith("another"))
            _player.Run(() => _player.Get<HeroService>().Add(id));
        var before = Count(expected.Split(' ')[0]);
        var granted = _player.Run(() => _player.Get<RewardCollectorService>().Collect(Find(id), count));
        Assert.True(expected == string.Join(", ", granted.Select(reward => $"{reward.Entity.Id} {reward.Quantity}")), why);
        Assert.Equal(before + int.Parse(expected.Split(' ')[1]), Count(expected.Split(' ')[0]));
    }

    [Fact]
    public void RandomPartsAreDrawnOneByOne()
    {
        var tokens = _player.Get<CurrencyService>().Configs.Values.OfType<EquipmentTokenConfig>().ToArray();
        Assert.Equal(6, tokens.Length);
        var before = tokens.Sum(token => _player.Balance(token.Id));
        // Six entries for 60 parts mean that each of the six tokens was drawn at least once and
        // that equal draws were merged into one entry.
        var granted = _player.Run(() => _player.Get<RewardCollectorService>().Collect(Find("slot-token"), 60));
        Assert.Equal((60, 6), (granted.Sum(reward => reward.Quantity), granted.Count));
        Assert.Equal(before + 60, tokens.Sum(token => _player.Balance(token.Id)));
        Assert.Empty(_player.Run(() => _player.Get<RewardCollectorService>().Collect(Find("slot-token"), 0)));
    }

    /// <summary>
    /// The results fit the multiplier times the mission index plus one, with halves rounded to the
    /// even number: 2.5 gives 2, 1.5 gives 2, and 2.5 * 3 = 7.5 gives 8. The pack's count of 99
    /// leaves no trace in them.
    /// </summary>
    [Theory]
    [InlineData(2.5f, 0, 2)]
    [InlineData(1.5f, 0, 2)]
    [InlineData(2.5f, 2, 8)]
    public void PacksGrowWithTheCampaign(float multiplier, int mission, int expected)
    {
        var coins = _player.Get<CurrencyService>().Configs["SOFT_CURRENCY"];
        var pack = new RewardConfig { Item = new CurrencyPackConfig { Id = "pack", Currency = coins }, Count = 99, CountMultiplier = multiplier };
        var progress = new CampaignProgressModel();
        progress.Init(new CampaignSequenceConfig { Missions = [.. Enumerable.Range(0, 4).Select(i => new MissionConfig { Id = $"{i}", BattleMode = new SurvivalModeConfig() })] }, new() { MissionIndex = mission });
        Assert.Equal(expected, new CurrencyConverter(new CampaignService(progress)).Convert(pack, pack.Count).Quantity);
    }

    private IRewardable Find(string id) =>
        _player.Get<IConfigRepository>().GetByType<RewardableEntityConfig>()[id];

    /// <summary>
    /// A currency counts by its balance; any other id by the heroes and items that carry it, so
    /// something he lacks counts as zero.
    /// </summary>
    private long Count(string id) =>
        _player.Get<CurrencyService>().Configs.ContainsKey(id) ? _player.Balance(id)
        : _player.Get<HeroService>().GetAll().Count(hero => hero.Config.Id == id) + _player.Get<EquipmentService>().GetAll().Count(item => item.Config.Id == id);
}
