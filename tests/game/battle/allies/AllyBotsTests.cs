/*
 * Checks which bots fill the free places of a team and how strong they are. The test class itself
 * stands in for the bot spawner and the name generator, so the heroes that the controller asks for
 * end up in a list and no unit is created. Play reports players coming and leaving, then lets the
 * controller spawn. A reserved place counts as taken even if its player has not come.
 */
namespace Vortane.Tests.Battle;

public sealed class AllyBotsTests : IBotSpawnFacade, INameGenerator
{
    private static readonly UnitConfig Tank = Hero(HeroClass.Tank);
    private static readonly UnitConfig Support = Hero(HeroClass.Support);
    private static readonly UnitConfig Striker = Hero(HeroClass.Striker);
    /// <summary>
    /// The rifle belongs to no class and the gun below only to the Tank, so a bot of another class
    /// has just one weapon to choose.
    /// </summary>
    private static readonly RangeWeaponConfig Rifle = new() { Id = "rifle", Rarity = EntityRarity.Rare };
    private static readonly RangeWeaponConfig TanksGun = new() { Id = "gun", IsClassItem = true, HeroClass = HeroClass.Tank };
    private static readonly EquipmentItemConfig Vest = new() { Id = "vest", Type = EquipmentType.Body };
    private static readonly EquipmentItemConfig TanksBoots = new() { Id = "boots", Type = EquipmentType.Feet, IsClassItem = true, HeroClass = HeroClass.Tank };

    private readonly List<HeroDto> _bots = [];

    /// <summary>
    /// The Tank is there already, so it comes last. With 8 places and 1 expected there are 7 free
    /// ones, but only three bots, one for each class.
    /// </summary>
    [Theory]
    [InlineData("of two rare classes the later one comes first", 3, 1, "Striker, Support")]
    [InlineData("who has not come yet keeps his place", 3, 2, "Striker")]
    [InlineData("every place is expected to be taken", 2, 2, "")]
    [InlineData("each hero comes once", 8, 1, "Striker, Support, Tank")]
    public void ClassesFillUpEvenly(string why, int places, int expected, string heroes)
    {
        Play(places, expected, new HeroDto(Tank, 0, [], []));
        Assert.True(heroes == string.Join(", ", _bots.Select(bot => bot.Config.Hero!.Class)), why);
    }

    [Fact]
    public void BotsAreDressedLikeThePlayersAtTheirAverageLevels()
    {
        Play(3, 2, new HeroDto(
            Tank, 5,
            [new EquipmentDto(Vest, EntityRarity.Epic, 9), new EquipmentDto(TanksBoots, EntityRarity.Common, 9), new EquipmentDto(TanksGun, EntityRarity.Common, 9)],
            [new EquipmentSlotDto(EquipmentType.Body, 7), new EquipmentSlotDto(EquipmentType.RangeWeapon, 4)]));
        var bot = Assert.Single(_bots);
        // Two players are expected and only one has come, so a level of 5 gives 5 / 2, rounded
        // down to 2. The slots give 7 / 2 = 3 and 4 / 2 = 2 in the same way.
        Assert.Equal(2, bot.Level);
        // The bot is a Striker: it gets the vest, which anyone can wear, but neither the boots nor
        // the gun of the Tank.
        Assert.Equal([new EquipmentDto(Vest, EntityRarity.Epic, 3), new EquipmentDto(Rifle, EntityRarity.Rare, 2)], bot.Equipments);
        Assert.Equal([new EquipmentSlotDto(EquipmentType.Body, 3), new EquipmentSlotDto(EquipmentType.RangeWeapon, 2)], bot.EquipmentSlotLevels);
    }

    /// <summary>
    /// The first players to join, and to stay until the battle, take the reserved places, and the ally bots are as strong
    /// as they are.
    /// </summary>
    [Theory]
    [InlineData(0, 0, "Striker, Support, Tank")]
    [InlineData(1, 5, "Striker, Support")]
    [InlineData(2, 47, "Support")]
    public void WhoeverComesIsExpected(int kept, int level, string heroes)
    {
        Play(3, 0, new HeroDto(Tank, 5, [], []), kept);
        Assert.Equal(heroes, string.Join(", ", _bots.Select(bot => bot.Config.Hero!.Class)));
        // With two reserved places the average of 5 and 90 is 47, but the upgrade table ends at 3.
        Assert.All(_bots, bot => Assert.Equal(Math.Min(level, 3), bot.Level));
    }

    private void Play(int places, int expected, HeroDto first, int kept = 0)
    {
        using var game = TestGame.InMenu();
        game.Run(() =>
        {
            // Expected players have the ids "0", "1" and so on; a kept place has no id and goes to
            // somebody who joins.
            var allies = new AllyBotsSpawnController(this, [.. Enumerable.Range(0, expected).Select(i => new MatchPlayer($"{i}")), .. Enumerable.Repeat(new MatchPlayer(null), kept)], this);
            // This player leaves before the battle and must free the place again, or the Support
            // would count as present.
            allies.OnPlayerConnected(new LobbyMemberDto(new PlayerDto("who leaves", "Cleo", null), new HeroDto(Support, 0, [], [])));
            allies.OnPlayerDisconnected("who leaves");
            allies.OnPlayerConnected(new LobbyMemberDto(new PlayerDto("0", "Anna", null), first));
            // The stranger matters only if a place is kept for him. Otherwise his level of 90 must
            // not raise the bots.
            allies.OnPlayerConnected(new LobbyMemberDto(new PlayerDto("a stranger", "Ben", null), new HeroDto(Striker, 90, [], [])));
            allies.Spawn(new OtherMission(game.Mission)
            {
                PlayersLimit = places,
                AllyBotsRoster = new AllyBotRoster { Objects = [Tank, Support, Striker, new UnitConfig { Id = "robot" }], RangeWeaponConfigs = [Rifle, TanksGun] },
            });
        });
    }

    /// <summary>
    /// Four levels, counted from 0, make 3 the highest level a bot can have.
    /// </summary>
    private static UnitConfig Hero(HeroClass heroClass) => new()
    {
        Id = $"{heroClass}",
        Hero = new HeroItemConfig { Id = $"{heroClass}", Class = heroClass },
        UpgradeTable = new UnitUpgradeConfig { Levels = [new(), new(), new(), new()] },
    };

    /// <summary>
    /// Nothing is spawned and the result is null, so the controller must manage without the unit.
    /// </summary>
    UnitNetwork IBotSpawnFacade.SpawnAllyBot(string name, HeroDto hero)
    {
        Assert.Equal("Biscuit", name);
        _bots.Add(hero);
        return null!;
    }

    UnitNetwork IBotSpawnFacade.SpawnEnemyBot(UnitConfig botConfig, Vector3 position, IPositionProvider homePositionProvider, int botLevel) => throw new NotSupportedException();

    void IBotSpawnFacade.DestroyBot(UnitNetwork bot) => throw new NotSupportedException();

    string INameGenerator.Generate() => "Biscuit";
}
