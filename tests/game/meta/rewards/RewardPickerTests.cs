/*
 * Tests the random choice of rewards, by weight and by rarity. The first test draws many times
 * from a seeded world and compares the shares with computed chances. The second lets a rarity be
 * drawn that the offered equipment may not reach, and checks which rarity is granted or that the
 * pick fails.
 */
namespace Vortane.Tests.Rewards;

public sealed class RewardPickerTests
{
    private const int Draws = 60_000;

    private readonly World _world = new(new WorldSettings { Seed = 3 });
    private readonly RewardPickerService _picker = new(new GlobalRandom());

    /// <summary>The smallest weight is subtracted in turn, so rare items are a little rarer than their weights say.</summary>
    [Theory]
    [InlineData(new[] { 10f, 30f }, new[] { 1 / 6.0, 5 / 6.0 })]
    [InlineData(new[] { 1f, 1f }, new[] { 0.5, 0.5 })]
    [InlineData(new[] { 0f, 60f, 0f, 30f, 10f, 0f }, new[] { 0, (60 - 10 / 3.0) / 90, 0, (30 - 10 / 3.0) / 90, (10 - 10 / 3.0) / 90, 0 })]
    [InlineData(new[] { 100f, 0.01f }, new[] { 1, 0.0 })]
    public void WeightsDecideTheDraw(float[] weights, double[] chances)
    {
        using var entered = _world.Enter();
        var items = weights.Select((weight, i) => new WeightedItem<string> { Item = $"{i}", Weight = weight }).ToArray();
        var drawn = new int[weights.Length];
        for (var i = 0; i < Draws; i++)
        {
            Assert.True(_picker.TryPick(items, out var item));
            // Each item is named after its index, so the drawn name leads back to its counter.
            drawn[int.Parse(item)]++;
        }

        // The chances fit (weight - smallest / n) / (sum - smallest), where n counts the weights
        // above zero: 10 and 30 give 5 / 30 = 1/6 and 25 / 30 = 5/6. At 60,000 draws the tolerance
        // of 0.01 is about five standard deviations, yet narrow enough to tell 1/6 from the plain
        // share of 1/4.
        for (var i = 0; i < weights.Length; i++)
            Assert.InRange(drawn[i] / (double)Draws, chances[i] - 0.01, chances[i] + 0.01);
    }

    [Fact]
    public void RarityThatNoItemHasGivesWayToTheNextLower()
    {
        using var entered = _world.Enter();
        var common = new EquipmentItemConfig { Id = "common", Rarity = EntityRarity.Common, MaxRarity = EntityRarity.Rare };
        Assert.True(_picker.TryPick(Roster(common), out var reward));
        Assert.Equal(("common", EntityRarity.Rare), (reward.Id, reward.Rarity));
        // This item starts at Legendary, so a search going down from Epic finds nothing.
        Assert.False(_picker.TryPick(Roster(new EquipmentItemConfig { Rarity = EntityRarity.Legendary, MaxRarity = EntityRarity.Legendary }), out _));
        Assert.False(_picker.TryPick(Roster(), out _));

        static RewardSourceEquipmentRoster Roster(params EquipmentItemConfig[] items)
        {
            // Epic is as good as certain here, since Legendary has about a millionth of its
            // weight.
            var texts = new ContentTexts { ["rarities.json"] = """{ "type": "RewardSourceRarityRoster", "rarities": [["Epic", 100], ["Legendary", 0.0001]] }""" };
            return new RewardSourceEquipmentRoster
            {
                Rarities = new Content([texts], typeof(RewardSourceRarityRoster).Assembly).LoadNow<RewardSourceRarityRoster>("rarities"),
                Equipment = [.. items.Select(item => new WeightedItem<EquipmentItemConfig> { Item = item, Weight = 1 })],
            };
        }
    }
}
