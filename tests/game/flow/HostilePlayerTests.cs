using Engine.Tests;

namespace Vortane.Tests;

/// <summary>A player who sends a battle's server what no player of ours sends, in each state that a client can be in there.</summary>
public sealed class HostilePlayerTests : IDisposable
{
    private readonly TestNet _net = new();

    public void Dispose() => _net.Dispose();

    /// <summary>More of it by hand: ATTACKS=100000 dotnet test tests/game --filter OthersPlayOn</summary>
    [Theory]
    [InlineData("he plays", 1)]
    [InlineData("he has not said who he is", 1)]
    [InlineData("there is no room for him", 4)]
    public void OthersPlayOn(string what, int players)
    {
        var attacks = int.Parse(Environment.GetEnvironmentVariable("ATTACKS") ?? "100");
        var server = TestGame.Server(_net);
        server.ExpectError("called on server");
        var others = Enumerable.Range(0, players).Select(_ => TestGame.InMenu(_net)).ToArray();
        foreach (var other in others)
        {
            other.Join();
            other.RunUntil(() => other.IsPlaying);
        }

        var attacker = TestGame.InMenu(_net);
        attacker.ExpectError("");
        var hostile = new HostileClient(attacker.Peer, new Random(3), typeof(LobbyMemberDto));
        for (var hasUnit = what == "he plays"; attacks > 0; _net.Tick())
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
        _net.Run(1);
        Assert.All(others, other => Assert.True(other.IsPlaying));
        var unit = server.World.Network.Server.Objects[others[0].World.Network.Client.Player!.NetId]!.Transform;
        var place = unit.Position;
        others[0].World.Input.Write("<Keyboard>/w", true);
        others[0].RunUntil(() => Vector3.Distance(unit.Position, place) > 1);
    }
}
