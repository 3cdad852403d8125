namespace Vortane.Tests.Battle;

public sealed class ChargeOnClientTests
{
    /// <summary>A client doesn't wait for the occasional positions from the server: it turns and moves a charging Hauler itself.</summary>
    [Fact]
    public void RunsWithTheServer()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        var hauler = battle.Spawn("hauler", new(3, 0, 1));
        battle.Spawn("dummy", new(-3, 0, 1), BattleUnitType.Player);
        battle.RunUntil(() => TestBattle.On(client, hauler) is { View: not null });
        var seen = TestBattle.On(client, hauler)!;
        battle.Server.Run(() => hauler.UnitNetworkInput.ExecuteAbility(0));
        battle.Run(0.8);
        Assert.False(seen.UnitMovement.SwitchedOn);
        Assert.Equal(hauler.Transform.EulerAngles.Y, seen.Transform.EulerAngles.Y, 2f);
        battle.Run(0.4);
        Assert.InRange(Vector3.Distance(hauler.Position, seen.Position), 0, 0.8f);
        Assert.True(seen.Position.X < 1.5f, $"{seen.Position}");
        battle.RunUntil(() => seen.CurrentBehaviourState == BehaviourState.Stun);
        Assert.True(seen.UnitMovement.SwitchedOn);
    }
}
