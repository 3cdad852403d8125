/*
 * Repeats one road through the game, each time one tick longer, and ends it there in one of four
 * ways. A Player presses the buttons for the given number of ticks, then CutOff breaks something
 * and checks that those who remain can go on or end. The rounds stop once the player has come back
 * to the menu, so the length of the road need not be known.
 */
using Engine.Tests;

namespace Vortane.Tests;

/// <summary>
/// The whole way, from the start of the program into a battle and back, with the connection cut after each of its
/// ticks: the remaining games continue or end, without unexpected errors.
/// </summary>
public sealed class CutOffTests
{
    /// <summary>
    /// These texts are also data: CutOff selects its case by them, and "own battle" makes the
    /// player host instead of join.
    /// </summary>
    [Theory]
    [InlineData("the window closes, own battle")]
    [InlineData("the window closes")]
    [InlineData("the server stops")]
    [InlineData("the client drops")]
    public void RoadCanBeCutOffAnywhere(string what)
    {
        var isOver = false;
        for (var ticks = 0; !isOver; ticks++)
        {
            // Each round starts from nothing, so a cut leaves no traces in the next one.
            using var net = new TestNet();
            net.Wire.Delay = 0.03;
            var server = TestGame.Server(net);
            var game = new TestGame(net);
            var player = new Player(game, what.Contains("own battle"));
            for (var i = 0; i < ticks; i++)
                player.Tick();
            // Read before the cut, which is therefore still made in the last round.
            isOver = player.IsBack;
            try
            {
                CutOff(what, net, server, game);
            }
            catch (Exception failure)
            {
                // The number of ticks is what one needs to repeat a failure.
                throw new InvalidOperationException($"{what} after {ticks} ticks: {failure.Message}", failure);
            }
        }
    }

    private static void CutOff(string what, TestNet net, TestGame server, TestGame game)
    {
        switch (what)
        {
            case "the server stops":
                // In early rounds there is no connection to lose yet; the error belongs to the
                // later ones.
                game.ExpectError("ClientBattleState OnClientDisconnect");
                End(server);
                // A fresh player has not begun yet and so hosts once the menu is reached. Asking
                // for the host keeps the battle on the lost server from counting.
                var player = new Player(game, ownBattle: true);
                for (var i = 0; !(game.IsPlaying && game.World.Network.IsHost); i++)
                {
                    Assert.True(i < 1500, $"The player does not come into another battle: {game.State}, {game.Screen}.");
                    player.Tick();
                }

                break;
            case "the client drops":
                game.Peer.IsCutOff = true;
                net.Run(12);
                // The seat of the silent client must be free by now, and somebody else must still
                // be able to join.
                Assert.Empty(server.World.Network.Server.Peers);
                var other = TestGame.InMenu(net);
                other.Join();
                other.RunUntil(() => other.IsPlaying);
                break;
            case "the window closes" or "the window closes, own battle":
                End(game);
                break;
            default:
                throw new ArgumentException(what);
        }
    }

    private static void End(TestGame game)
    {
        game.World.Quit();
        // The world gets three ticks to end, whatever state the cut found it in.
        game.RunTicks(3);
        Assert.True(game.World.HasEnded, $"{game.State} holds the end up.");
    }

    /// <summary>Presses the buttons that lead into a battle and, once there, those that lead out of it.</summary>
    private sealed class Player(TestGame game, bool ownBattle)
    {
        private bool _hasBegun;

        public bool IsBack { get; private set; }

        public void Tick()
        {
            if (game.Screen is UIPolicyScreen { IsWorking: true })
            {
                game.Press("Accept");
                return;
            }

            // After this the main screen comes again, which counts as being back, since the
            // attempt has begun.
            if (game.Screen is UINotAdmittedScreen { IsWorking: true })
            {
                game.Press("Back");
                return;
            }

            if (game.IsPlaying)
            {
                game.LeaveBattle();
                return;
            }

            if (game.Screen is UIMainScreen { IsWorking: true })
            {
                // Set before _hasBegun changes: the first visit to the menu gives false and starts
                // a battle, the second gives true.
                IsBack = _hasBegun;
                if (!_hasBegun && ownBattle)
                    game.Host();
                else if (!_hasBegun)
                    game.Join();
                _hasBegun = true;
            }

            game.RunTicks(1);
        }
    }
}
