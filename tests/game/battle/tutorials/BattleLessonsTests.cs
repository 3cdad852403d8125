using Engine.Tests;

namespace Vortane.Tests;

public sealed class BattleLessonsTests
{
    /// <summary>There, the player's own machine can only guess which hit was the fatal one.</summary>
    [Fact]
    public void FirstRobotCountsOnSomebodyElsesServerToo()
    {
        using var net = new TestNet();
        var server = TestGame.Server(net);
        var player = TestGame.InMenu(net);
        player.World.Saved.Set(TutorialLaunchParameters.SkipAllTutorialPrefsKey, 0);
        var lessons = player.World.Container.Resolve<TutorialService>();
        player.Run(() => lessons.SetStageCompleted("walk", saveToModel: true));
        player.Join();
        player.RunUntil(() => player.IsPlaying);

        var hero = server.World.Network.Server.Objects[player.World.Network.Client.Player!.NetId]!.Get<UnitNetwork>()!;
        for (var seconds = 0; seconds < 120 && !lessons.IsStageCompleted("first-robot"); seconds++)
        {
            server.Run(() =>
            {
                foreach (var robot in server.World.Scenes.All<UnitNetwork>().Where(unit => unit.UnitType == BattleUnitType.Bot && !unit.IsDestroyedOrDead))
                    server.World.Scenes.Single<ServiceRoster>().DamageService.KillInstantly(hero, robot);
            });
            net.RunTicks(60);
        }

        Assert.True(lessons.IsStageCompleted("first-robot"));
    }
}
