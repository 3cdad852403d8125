/*
 * Checks what the server does with heroes whose players have left, and who gets a hero by naming
 * its player id. A returning player gets the old hero back, but of the heroes that guests leave
 * without having earned experience only the latest three stay, so a stream of new names can't fill
 * the battle. Bots carry a player id too, yet whoever joins under it gets a new hero. Ids and
 * Units read the server's units, in which abandoned heroes and bots are included.
 */
namespace Vortane.Tests.Battle;

public sealed class AbandonedHeroesTests
{
    [Fact]
    public void WhoComesAndGoesUnderEverNewNamesFillsNoBattle()
    {
        using var battle = new TestBattle(dedicated: true);
        // A player who has come back doesn't count.
        var back = TestGame.InMenu(battle.Net);
        // The second round leaves and joins again under the same id, so this player is present
        // during the rest of the test.
        for (var i = 0; i < 2; i++)
        {
            if (i > 0)
            {
                back.LeaveBattle();
                back.RunUntilScreen<UIMainScreen>();
            }

            back.Join();
            back.RunUntil(() => back.IsPlaying);
        }

        // One who has fought gets her hero back, however many came after her.
        var anna = battle.Join();
        var hers = TestBattle.Hero(anna).NetId;
        // Experience marks her as one who has fought, which sets her hero apart from those of the
        // guests.
        battle.Server.Run(() => TestBattle.On(battle.Server, TestBattle.Hero(anna))!.UnitNetworkState.Exp = 10);
        anna.LeaveBattle();
        anna.RunUntilScreen<UIMainScreen>();

        var game = TestGame.InMenu(battle.Net);
        // Taken after Anna has left, so her abandoned hero is among the others and has to survive
        // the guests.
        var (others, heroes) = (Ids(battle), new List<uint>());
        for (var i = 0; i < 6; i++)
        {
            game.Join(record => record with { Player = record.Player with { Id = $"guest {i}" } });
            game.RunUntil(() => game.IsPlaying);
            heroes.Add(TestBattle.Hero(game).NetId);
            game.LeaveBattle();
            game.RunUntilScreen<UIMainScreen>();
        }

        battle.Run(0.5);
        // Of guests 0 to 5 only the heroes of 3, 4 and 5 remain. The expected ids are in order of
        // joining and the actual ones are sorted, so the comparison relies on later heroes having
        // higher ids.
        Assert.Equal(heroes[^3..], Ids(battle).Except(others).Order());
        // The computer plays the abandoned heroes, so the only unit without AI belongs to the
        // player who came back.
        Assert.Equal([TestBattle.Hero(back).NetId], Units(battle).Where(unit => !unit.ControlledByAI).Select(unit => unit.NetId));
        anna.Join();
        anna.RunUntil(() => anna.IsPlaying);
        Assert.Equal(hers, TestBattle.Hero(anna).NetId);
    }

    [Fact]
    public void NobodyGetsABotByNamingIt()
    {
        using var battle = new TestBattle(dedicated: true);
        battle.Run(0.1);
        var before = Units(battle).Count;
        UnitNetwork robot = null!, ally = null!;
        battle.Server.Run(() =>
        {
            var spawning = battle.Services.Resolve<IBotSpawnFacade>();
            var config = battle.Services.Resolve<IConfigCollection<UnitConfig>>()["fenna"];
            robot = spawning.SpawnEnemyBot(config, Vector3.Zero, new ByPlayersPositionProvider(battle.Services.Resolve<PlayerCollectionDecorator>()), 0);
            ally = spawning.SpawnAllyBot("Teacup", new HeroDto(config, 0, [], []));
        });
        foreach (var bot in (UnitNetwork[])[robot, ally])
        {
            var game = TestGame.InMenu(battle.Net);
            game.Join(record => record with { Player = record.Player with { Id = bot.UnitNetworkState.PlayerId! } });
            game.RunUntil(() => game.IsPlaying);
            Assert.NotEqual(bot.NetId, TestBattle.Hero(game).NetId);
            Assert.True(bot.ControlledByAI);
            Assert.NotNull(TestBattle.On(game, bot));
        }

        // Two bots and two new heroes: had a guest taken over a bot, the sum would be lower.
        Assert.Equal(before + 4, Units(battle).Count);
        // The robot can still be removed after somebody has joined under its id, and only that one
        // unit goes.
        battle.Server.Run(() => battle.Services.Resolve<IBotSpawnFacade>().DestroyBot(robot));
        battle.Run(0.5);
        Assert.Equal(before + 3, Units(battle).Count);
    }

    private static uint[] Ids(TestBattle battle) => [.. Units(battle).Select(unit => unit.NetId)];

    private static IReadOnlyObjectCollection<uint, UnitNetwork> Units(TestBattle battle) => battle.Services.Resolve<IReadOnlyObjectCollection<uint, UnitNetwork>>();
}
