/*
 * Lets one client flood a dedicated server with messages while other players are in the same
 * battle, then checks that the battle goes on for them. OthersPlayOn sends generated attacks and
 * reconnects the attacker whenever he is thrown out; EmotionsWithoutEndStayWithTheirSender repeats
 * one legitimate command far too often.
 */
using Engine.Tests;

namespace Vortane.Tests;

/// <summary>
/// A player who sends messages to a battle's server that our own clients never send, in each state that a client can be
/// in.
/// </summary>
public sealed class HostilePlayerTests : IDisposable
{
    private readonly TestBattle _battle = new(dedicated: true, IdleMission.Content);

    public void Dispose() => _battle.Dispose();

    /// <summary>For a longer run: ATTACKS=10000 dotnet test tests/game --filter OthersPlayOn</summary>
    [Theory]
    [InlineData("he plays", 1)]
    [InlineData("he has not said who he is", 1)]
    [InlineData("there is no room for him", 4)]
    public void OthersPlayOn(string what, int players)
    {
        var attacks = int.Parse(Environment.GetEnvironmentVariable("ATTACKS") ?? "100");
        _battle.Server.ExpectError("called on server");
        var others = Enumerable.Range(0, players).Select(_ => _battle.Join()).ToArray();
        var attacker = TestGame.InMenu(_battle.Net, new WorldSettings { Content = IdleMission.Content });
        attacker.ExpectError("");
        // The fixed seed makes the random choices repeatable from run to run.
        var hostile = new HostileClient(attacker.Peer, new Random(3), typeof(LobbyMemberDto));
        // Attacks count only when they are sent, while the net ticks on each pass. A dropped
        // attacker returns to the menu and connects again: through Join if he is to have a unit,
        // else by the bare peer, which leaves him connected without one.
        for (var hasUnit = what == "he plays"; attacks > 0; _battle.Net.Tick())
        {
            if (hasUnit ? attacker.IsPlaying : attacker.World.Network.Client.IsConnected)
            {
                attacker.Run(hostile.Attack);
                attacks--;
            }
            else if (!attacker.World.Network.ClientActive && attacker.Screen is UIMainScreen { IsWorking: true })
            {
                if (hasUnit)
                    attacker.Join();
                else
                    attacker.Peer.Connect();
            }
        }

        attacker.World.Quit();
        _battle.Run(1);
        Assert.All(others, other => Assert.True(other.IsPlaying));
        // The unit is looked up on the server, so the walk below proves that the server still
        // handles the others' input.
        var unit = TestBattle.On(_battle.Server, TestBattle.Hero(others[0]))!.Transform;
        var place = unit.Position;
        others[0].World.Input.Write("<Keyboard>/w", true);
        others[0].RunUntil(() => Vector3.Distance(unit.Position, place) > 1);
    }

    [Fact]
    public void EmotionsWithoutEndStayWithTheirSender()
    {
        var (sender, other) = (_battle.Join(), _battle.Join());
        var hero = TestBattle.Hero(sender);
        var heard = 0;
        TestBattle.On(other, hero)!.Emotion.ApplyEmotion += (_, _) => heard++;
        for (var ticks = 0; ticks < 120; ticks++)
        {
            sender.Run(() =>
            {
                for (var i = 0; i < 1000; i++)
                    hero.Emotion.CmdOnEmotion(hero.NetId, hero.UnitEmotionRoster!.EmotionConfigs[0]);
            });
            _battle.Net.Tick();
        }

        // 120 ticks with 1000 commands each make 120,000 sent; the other player may hear between
        // 10 and 30. The lower bound makes sure that emotions are not simply blocked.
        Assert.InRange(heard, 10, 30);
    }
}
