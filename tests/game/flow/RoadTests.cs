/*
 * Plays the way from the first start through battles and back to the menu, and checks that no
 * battle leaves anything behind. The first test goes through the policy screen and hosts two
 * battles. The second repeats PlayRound a hundred times, hosted or on a server in the same
 * TestNet, then compares the number of transforms and looks for survivors among the weak
 * references it returned.
 */
using System.Runtime.CompilerServices;
using Engine.Tests;

namespace Vortane.Tests;

public sealed class RoadTests
{
    [Fact]
    public void FirstStartLeadsToTheMenuIntoABattleAndBackTwice()
    {
        using var game = new TestGame();
        game.RunUntilScreen<UIPolicyScreen>();
        game.Press("Accept");
        for (var i = 0; i < 2; i++)
        {
            game.RunUntilScreen<UIMainScreen>();
            game.Press("Play");
            game.RunUntil(() => game.IsPlaying);
            Assert.True(game.World.Network.IsHost);
            Assert.True(game.World.Device.KeepSmooth);
            game.LeaveBattle();
            // Leaving must also stop the own server; the next round begins only after that.
            game.RunUntil(() => !game.World.Network.ServerActive);
        }

        game.RunUntilScreen<UIMainScreen>();
        Assert.False(game.World.Device.KeepSmooth);
    }

    /// <summary>A single reference that is left over keeps a whole battle in memory.</summary>
    [Theory]
    [InlineData("in the own process")]
    [InlineData("on a server")]
    public void HundredBattlesLeaveNothingBehind(string where)
    {
        using var net = new TestNet();
        var server = TestGame.Server(net);
        var game = TestGame.InMenu(net);
        Action start = where == "on a server" ? () => game.Join() : () => game.Host();
        // One round is played before counting, so that whatever is created once and kept belongs
        // to the expected number.
        PlayRound(game, start);
        var objects = CountObjects(game) + CountObjects(server);
        // ToArray plays the rounds here. Without it they would run only when remains is read,
        // after the count.
        var remains = Enumerable.Range(0, 100).SelectMany(_ => PlayRound(game, start)).ToArray();
        Assert.Equal(objects, CountObjects(game) + CountObjects(server));
        // What was drawn last stays referenced until something else is drawn.
        PlayRound(game, start);
        GC.Collect();
        // Survivors are grouped by their text, so a failure tells what is left and how often.
        Assert.Empty(remains.Where(thing => thing.IsAlive).CountBy(thing => $"{thing.Target}"));
    }

    /// <summary>Plays a battle and returns the objects that must be collected afterwards.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference[] PlayRound(TestGame game, Action start)
    {
        // Inlining is forbidden so that the strong references in scenes and things end with this
        // method and can't outlive it in the caller's frame.
        start();
        game.RunUntil(() => game.IsPlaying);
        var scenes = game.World.Scenes;
        // The objects are picked during the battle, while the scene still has them.
        object[] things = [game.State!, scenes.Active!, scenes.Single<NetworkController>(), game.World.Network.Client.Player!, scenes.Single<UIBattleMediator>(), scenes.Single<BattleInstaller>()];
        game.LeaveBattle();
        game.RunUntilScreen<UIMainScreen>();
        return Array.ConvertAll(things, thing => new WeakReference(thing));
    }

    private static int CountObjects(TestGame game) => game.World.Scenes.All<Transform>(inactive: true).Count;
}
