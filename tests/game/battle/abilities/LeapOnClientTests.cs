namespace Vortane.Tests.Battle;

/// <summary>A leap is over before more than a few positions have arrived from the server, so a client moves the robot itself.</summary>
public sealed class LeapOnClientTests : IDisposable
{
    private const int DelayTicks = 6;

    private readonly TestBattle _battle = new(dedicated: true, UnitContent.All);

    public void Dispose() => _battle.Dispose();

    /// <summary>On the client it is where it was on the server when the message was sent, also at the moment when it does damage.</summary>
    [Theory]
    [InlineData("hopper")]
    [InlineData("harbourmaster-by-himself")]
    public void FliesWithTheServer(string id)
    {
        var (robot, seen, hero) = Leap(id);
        var way = new List<Vector3>();
        var farthest = 0f;
        for (var isHurt = false; !isHurt;)
        {
            _battle.Net.RunTicks(1);
            way.Add(robot.Position);
            farthest = Math.Max(farthest, Vector3.Distance(seen.Position, way[Math.Max(0, way.Count - 1 - DelayTicks)]));
            isHurt = !hero.UnitNetworkState.IsHealthFull;
        }

        Assert.InRange(farthest, 0, 0.5f);
        Assert.InRange(Vector3.Distance(seen.Position, robot.Position), 0, 0.5f);
        Assert.True(seen.Position.Z > 4, $"{seen.Position}");
        _battle.Run(0.2);
        Assert.True(seen.UnitMovement.SwitchedOn && seen.PhysicsBody.Gravity);
    }

    [Theory]
    [InlineData("is stunned")]
    [InlineData("dies")]
    public void WhoIsStoppedOnHisWayStaysThere(string what)
    {
        var (robot, seen, _) = Leap("hopper");
        _battle.Run(1.2);
        _battle.Server.Run(() =>
        {
            if (what == "dies")
                _battle.Services.Resolve<IDamageService>().KillInstantly(robot, robot);
            else
                robot.ServerAddUnitEffect(new() { Config = _battle.Services.Resolve<IConfigCollection<UnitEffectConfig>>()["stunned"], EndTime = 100 });
        });
        _battle.Run(1);
        Assert.InRange(seen.Position.Z, 0.5f, 3.5f);
        Assert.InRange(Vector3.Distance(seen.Position, robot.Position), 0, 0.1f);
        Assert.True(seen.UnitMovement.SwitchedOn);
    }

    /// <summary>A client reuses the copies of fallen robots, also for heroes that join later.</summary>
    [Fact]
    public void WhoGetsTheCopyOfAFallenLeaperHasHisFeetOnTheGround()
    {
        var (robot, seen, _) = Leap("hopper");
        _battle.Server.Run(() => _battle.Services.Resolve<IDamageService>().KillInstantly(robot, robot));
        _battle.Run(0.5);
        _battle.Server.Run(() => _battle.Server.World.Network.Server.Destroy(robot.Identity));
        _battle.Run(0.5);
        var next = _battle.Spawn("dummy", Vector3.Zero);
        _battle.Run(0.2);
        Assert.Equal(next.NetId, seen.NetId);
        Assert.True(seen.PhysicsBody.Gravity);
    }

    /// <returns>The robot on the server, the same robot on a client, and the hero it leaps at.</returns>
    private (UnitNetwork Robot, UnitNetwork Seen, UnitNetwork Hero) Leap(string id)
    {
        _battle.Net.Wire.Delay = DelayTicks * Engine.Tests.TestNet.TickLength;
        var client = _battle.Join();
        var robot = _battle.Spawn(id, new(0, 0, -1));
        var hero = _battle.Spawn("dummy", new(0, 0, 5), BattleUnitType.Player);
        _battle.RunUntil(() => TestBattle.On(client, robot) is { View: not null } && TestBattle.On(client, hero) is { View: not null });
        _battle.Run(0.5);
        _battle.Server.Run(() => robot.UnitNetworkInput.ExecuteAbility(0));
        return (robot, TestBattle.On(client, robot)!, TestBattle.On(client, hero)!);
    }
}
