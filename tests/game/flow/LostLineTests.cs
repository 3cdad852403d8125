/*
 * Cuts a player off from a battle on a server by making the wire lose everything or by ending the
 * server. One test follows the offer to go back, which the menu shows after a loss; the other
 * checks that a finished battle keeps its result on screen and makes no such offer. Play sets both
 * up with a player already in battle.
 */
using Engine.Tests;

namespace Vortane.Tests;

/// <summary>What players see when their connection to a battle is lost, or when its server dies.</summary>
public sealed class LostLineTests : IDisposable
{
    private readonly TestNet _net = new();

    public void Dispose() => _net.Dispose();

    [Theory]
    [InlineData("the line stands again")]
    [InlineData("the line stands again", 11)]
    [InlineData("the server has died")]
    [InlineData("he thinks it over for ten minutes")]
    public void WhoIsCutOffMayGoBack(string what, int minutesInBattle = 0)
    {
        var (server, player) = Play();
        // Remembered to show later that going back returns the same unit and not a new one.
        var unit = player.World.Network.Client.Player!.NetId;
        // Eleven minutes in battle must not use up the offer, although ten minutes of thinking
        // after the loss do. Time therefore has to count from the loss, not from joining.
        Wait(minutesInBattle);
        _net.Wire.Loss = 1;
        player.RunUntilScreen<UIMainScreen>();
        Assert.Contains(player.World.Scenes.All<Text>(), text => text.Content == "Connection lost");
        // The wire is restored in each case, so what keeps the player out later is the dead server
        // or the elapsed time, not the loss.
        _net.Wire.Loss = 0;
        if (what == "the server has died")
            server.Peer.IsCutOff = true;
        if (what == "he thinks it over for ten minutes")
            Wait(10);
        _net.Run(0.5);
        player.Press("Confirm");
        if (what == "the line stands again")
        {
            player.RunUntil(() => player.IsPlaying);
            // The same NetId means that the server kept the unit while its player was away.
            Assert.Equal(unit, player.World.Network.Client.Player!.NetId);
            return;
        }

        player.RunUntilScreen<UINotAdmittedScreen>();
        Assert.Contains(player.World.Scenes.All<Text>(), text => text.Content == "Out of reach");
        player.Press("Back");
        player.RunUntilScreen<UIMainScreen>();
        Assert.DoesNotContain(player.World.Scenes.All<Text>(), text => text.Content == "Connection lost");

        // Played through, ten minutes would take long.
        void Wait(int minutes) => player.Run(() => StaticObject<TimedContainer<ClientBattleStateArgs>>.Instance.Prolong(-TimeSpan.FromMinutes(minutes)));
    }

    [Theory]
    [InlineData("the host leaves")]
    [InlineData("the line dies")]
    public void ResultStaysUntilThePlayerHasReadIt(string what)
    {
        var (server, player) = Play();
        server.Run(() => server.World.Scenes.Single<SurvivalModeState>().SetCompleted(BattleModeResult.Win, TimeSpan.Zero));
        // The player has to know the result before the line is cut; otherwise this would be an
        // ordinary loss.
        player.RunUntil(() => player.World.Scenes.Single<UIBattleMediator>().IsFinished);
        if (what == "the host leaves")
            server.World.Quit();
        else
            _net.Wire.Loss = 1;
        player.RunUntil(() => !player.World.Network.ClientActive);
        // One more second lets a delayed change to the menu show itself before the state is
        // checked.
        _net.Run(1);
        Assert.IsType<ClientBattleState>(player.State);
        Assert.Contains(player.World.Scenes.All<Text>(), text => text.Content == "Harbour held");
        player.Press("Exit");
        player.RunUntilScreen<UIMainScreen>();
        Assert.DoesNotContain(player.World.Scenes.All<Text>(), text => text.Content == "Connection lost");
    }

    private (TestGame Server, TestGame Player) Play()
    {
        var server = TestGame.Server(_net);
        var player = TestGame.InMenu(_net);
        // Both tests end the connection from outside, so the error is announced here for both.
        player.ExpectError("ClientBattleState OnClientDisconnect");
        player.Join();
        player.RunUntil(() => player.IsPlaying);
        return (server, player);
    }
}
