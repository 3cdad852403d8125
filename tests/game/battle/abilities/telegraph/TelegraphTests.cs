namespace Vortane.Tests.Battle;

public sealed class TelegraphTests
{
    /// <summary>A client that is only told of the cast marks the place once, in the size of the hit, and for the right time.</summary>
    [Fact]
    public void ClientsMarkWhereItStrikes()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        var (_, hero) = LetHopperAim(battle, client);
        var zone = Assert.Single(client.World.Scenes.All<AffectZone>());
        Assert.True(Vector3.Distance(hero.Position, zone.Transform.Position) < 0.2f, $"{zone.Transform.Position}");
        Assert.Equal(2, zone.Get<AffectZoneCircleSize>()!.Radius, 0.01f);
        var mask = zone.SceneObject.Find("Model/Mask")!.Transform;
        Assert.InRange(mask.LocalScale.X, 0.6f, 0.95f);
        battle.Run(1.1);
        Assert.True(zone.IsActive && mask.LocalScale.X < 0.2f);
        battle.Run(0.6);
        Assert.Empty(client.World.Scenes.All<AffectZone>());
    }

    /// <summary>A Hopper that falls before it leaps hits nothing.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void NothingIsMarkedThatWillNotStrike(bool dedicated)
    {
        using var battle = new TestBattle(dedicated, UnitContent.All);
        var client = battle.Join();
        var (hopper, hero) = LetHopperAim(battle, client);
        Assert.Single(client.World.Scenes.All<AffectZone>());
        battle.Server.Run(() => battle.Services.Resolve<IDamageService>().KillInstantly(hero, hopper));
        battle.Run(0.5);
        Assert.Empty(client.World.Scenes.All<AffectZone>());
        Assert.Empty(battle.Server.World.Scenes.All<AffectZone>());
    }

    [Fact]
    public void AnewActivationStartsTheTimeAnew()
    {
        using var battle = new TestBattle();
        var world = battle.Server.World;
        AffectZone zone = null!;
        var heard = new List<string>();
        battle.Server.Run(() =>
        {
            zone = world.Copy(world.Content.LoadNow<AffectZone>("battle/telegraphs/jump"));
            zone.Completed.Add(() => heard.Add("completed"));
            zone.Canceled.Add(() => heard.Add("canceled"));
            zone.ActivateFor(TimeSpan.FromSeconds(0.5)).Forget();
        });
        battle.Run(0.3);
        battle.Server.Run(() => zone.ActivateFor(TimeSpan.FromSeconds(0.5)).Forget());
        battle.Run(0.3);
        Assert.Empty(heard);
        battle.Server.Run(zone.Cancel);
        battle.Run(0.4);
        Assert.Equal(["canceled"], heard);
    }

    private static (UnitNetwork Hopper, UnitNetwork Hero) LetHopperAim(TestBattle battle, TestGame client)
    {
        var hopper = battle.Spawn("hopper", new(0, 0, 0));
        var hero = battle.Spawn("dummy", new(0, 0, 6), BattleUnitType.Player);
        battle.RunUntil(() => TestBattle.On(client, hopper) is { View: not null });
        battle.Server.Run(() => hopper.UnitNetworkInput.ExecuteAbility(0));
        battle.Run(0.3);
        return (hopper, hero);
    }
}
