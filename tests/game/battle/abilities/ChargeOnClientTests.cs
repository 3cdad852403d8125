namespace Vortane.Tests.Battle;

public sealed class ChargeOnClientTests
{
    /// <summary>
    /// A client doesn't wait for the occasional positions from the server: it stops, turns and moves a charging Hauler
    /// itself. This one is so slow that the cast is over before the run.
    /// </summary>
    [Fact]
    public void RunsWithTheServer()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        var hauler = battle.Spawn("slow-hauler", new(3, 0, 1));
        battle.Spawn("dummy", new(-3, 0, 1), BattleUnitType.Player);
        battle.RunUntil(() => TestBattle.On(client, hauler) is { View: not null });
        var seen = TestBattle.On(client, hauler)!;
        battle.Server.Run(() => hauler.UnitNetworkInput.Move = Vector2.UnitY);
        battle.Run(0.5);
        battle.Server.Run(() => hauler.UnitNetworkInput.ExecuteAbility(0));
        battle.Run(0.8);
        Assert.False(seen.UnitMovement.SwitchedOn);
        Assert.Equal(hauler.Transform.EulerAngles.Y, seen.Transform.EulerAngles.Y, 2f);
        battle.RunUntil(() =>
        {
            Assert.InRange(Vector3.Distance(hauler.Position, seen.Position), 0, 0.3f);
            return seen.CurrentBehaviourState == BehaviourState.Stun;
        });
        Assert.True(seen.Position.X < -3, $"{seen.Position}");
        Assert.True(seen.UnitMovement.SwitchedOn);
    }

    /// <summary>
    /// The frames of a server are uneven, and so is a line: the end of the leap can come on either side after the charge
    /// has begun, which must not stop it.
    /// </summary>
    [Fact]
    public void RunsRightAfterALeap()
    {
        const float slowTick = 0.028f;
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        var boss = battle.Spawn("harbourmaster-by-himself", new(0, 0, -1));
        battle.Spawn("dummy", new(0, 0, 4), BattleUnitType.Player);
        battle.RunUntil(() => TestBattle.On(client, boss) is { View: not null });
        battle.Net.Wire.Delay = 0.1;
        battle.Server.Run(() => boss.UnitNetworkInput.ExecuteAbility(0));
        do
            battle.Net.Tick(slowTick);
        while (boss.ImpactState.IsCastingAny);
        battle.Net.Wire.Delay = 0;
        battle.Server.Run(() => boss.UnitNetworkInput.ExecuteAbility(1));
        var start = boss.Position;
        while (boss.ImpactState.IsCastingAny)
        {
            battle.Net.Tick(slowTick);
            Assert.InRange(Vector3.Distance(boss.Position, TestBattle.On(client, boss)!.Position), 0, 1);
        }

        Assert.True(Vector3.Distance(start, boss.Position) > 5, $"from {start} to {boss.Position}");
    }
}
