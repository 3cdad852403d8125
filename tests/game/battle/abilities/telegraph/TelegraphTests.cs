/*
 * Checks that the marks on the ground agree with the attacks they announce, in place, size and
 * time. The tests order a robot's ability or create a mine on the server, wait until the mark is
 * drawn, and then compare it with what the attack does. Several of them move the aimed-at hero
 * away after the aim has been taken, so that the attack keeps its place but does not meet that
 * hero. LetHopperAim sets up the leap for the tests that need a mark on a client.
 */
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
        // The mask shows the time that is left: it shrinks from at least 0.6 to below 0.2 in 1.1
        // seconds, and 0.6 seconds later the mark is gone.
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
        // The Hopper dies while it is still aiming, so its mark must be taken away before its time
        // is over.
        battle.Server.Run(() => battle.Services.Resolve<IDamageService>().KillInstantly(hero, hopper));
        battle.Run(0.5);
        Assert.Empty(client.World.Scenes.All<AffectZone>());
        Assert.Empty(battle.Server.World.Scenes.All<AffectZone>());
    }

    /// <summary>
    /// On each of four sides, a hero is hurt if its feet are just inside the drawn area, and safe just outside. A charge
    /// also hurts those right behind the robot.
    /// </summary>
    [Theory]
    [InlineData("hauler")]
    [InlineData("sweeper")]
    [InlineData("dust-mine")]
    [InlineData("ink-pot")]
    public void HurtsOnlyInsideOfWhatIsDrawn(string what)
    {
        // The rest of the picture is an outline.
        const float drawnPart = 0.97f;
        // A fresh battle is used for each distance, so damage from the first round cannot reach
        // the second.
        foreach (var (distance, isHurt) in new[] { (-0.15f, true), (0.1f, false) })
        {
            using var battle = new TestBattle(content: UnitContent.All);
            var lure = TestBattle.Hero(battle.Server);
            void Lure(Vector3 place) => battle.Server.Run(() => lure.UnitMovement.ResetMovement(place, Vector3.Zero));

            Lure(new(0, 0, 3));
            var start = new Vector3(0, 0, -5);
            // The name is either a mine or a robot. If no mine has it, it is spawned as a robot,
            // which then uses its first ability.
            var mine = battle.Services.Resolve<IConfigCollection<MineConfig>>().FirstOrDefault(mine => mine.Id == what);
            if (mine is not null)
            {
                battle.Server.Run(() => battle.Services.Resolve<MineHandleFacade>().CreateMine(mine, null, start));
            }
            else
            {
                var robot = battle.Spawn(what, start);
                battle.Run(0.2);
                battle.Server.Run(() => robot.UnitNetworkInput.ExecuteAbility(0));
            }

            battle.Run(0.3);
            // The size is taken from the sprite that is really drawn, not from the config, so a
            // wrong picture fails the test.
            var area = battle.Server.World.Scenes.All<SpriteRenderer>().Single(sprite => sprite.SceneObject is { Name: "Area", ActiveInScene: true });
            var heroes = new[] { Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY }.Select(side =>
            {
                // The point lies in the middle of one side of the sprite. For a width of 4 it is 4
                // * 0.97 / 2 = 1.94 from the centre, before the sprite's own transform is applied.
                var edge = area.Transform.PointToWorld(side * new Vector3(area.DrawSize * drawnPart / 2, 0));
                // The direction points away from the centre, so -0.15 puts the hero inside the
                // edge and 0.1 outside.
                return battle.Spawn("dummy", edge + Vector3.Normalize(edge - area.Transform.Position) * distance, BattleUnitType.Player);
            }).ToArray();
            // A mine needs somebody to step on it, so the lure goes there. A robot has already
            // aimed, and the lure leaves its path.
            Lure(mine is not null ? start : new(20, 0, 20));
            battle.Run(3);
            Assert.All(heroes, hero => Assert.True(hero.UnitNetworkState.IsHealthFull != isHurt, $"{distance} m from the edge, at {hero.Position}"));
        }
    }

    [Theory]
    [InlineData("heroes in its way slow it down", 60, true, 9, 10.5f)]
    [InlineData("a screen with 75 pictures a second", 75, false, 9.7f, 9.75f)]
    [InlineData("a screen with 165 pictures a second", 165, false, 9.7f, 9.75f)]
    public void ChargeEndsWhereItIsMarked(string why, int frameRate, bool hitsHeroes, float shortest, float longest)
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var target = TestBattle.Hero(battle.Server);
        battle.Server.Run(() => target.UnitMovement.ResetMovement(new(0, 0, 3), Vector3.Zero));
        var hauler = battle.Spawn("hauler", new(0, 0, -5));
        battle.Run(0.2);
        battle.Server.Run(() => hauler.UnitNetworkInput.ExecuteAbility(0));
        battle.Run(0.3);
        // The direction is set by now; the target leaves so that it does not stop the charge.
        battle.Server.Run(() => target.UnitMovement.ResetMovement(new(20, 0, 20), Vector3.Zero));
        if (hitsHeroes)
        {
            // Both heroes stand close to the straight line from the robot to its former target,
            // one on either side.
            battle.Spawn("dummy", new(0.3f, 0, -1), BattleUnitType.Player);
            battle.Spawn("dummy", new(-0.6f, 0, -1), BattleUnitType.Player);
        }

        // The charge ends in a stun. The limit of 10 seconds, 750 ticks at 75 pictures a second,
        // keeps the test from hanging if it never comes.
        for (var tick = 0; tick < 10 * frameRate && hauler.CurrentBehaviourState != BehaviourState.Stun; tick++)
            battle.Net.Tick(1f / frameRate);
        // Without heroes the length may differ by only 5 centimetres, whatever the frame rate.
        var length = Vector3.Distance(hauler.Position, new(0, 0, -5));
        Assert.True(length >= shortest && length <= longest, $"{why}: {length} m");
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
        // The first activation would end at 0.5 seconds. At 0.6 nothing may have been heard,
        // neither its completion nor a cancellation by the second one.
        battle.Server.Run(() => zone.ActivateFor(TimeSpan.FromSeconds(0.5)).Forget());
        battle.Run(0.3);
        Assert.Empty(heard);
        battle.Server.Run(zone.Cancel);
        // The second activation would have ended at 0.8 seconds. The test waits until 1.0 to see
        // that no completion follows the cancellation.
        battle.Run(0.4);
        Assert.Equal(["canceled"], heard);
    }

    private static (UnitNetwork Hopper, UnitNetwork Hero) LetHopperAim(TestBattle battle, TestGame client)
    {
        var hopper = battle.Spawn("hopper", new(0, 0, 0));
        var hero = battle.Spawn("dummy", new(0, 0, 6), BattleUnitType.Player);
        // The ability is ordered only once the client has a view of the robot, since the client
        // has to draw the mark for it.
        battle.RunUntil(() => TestBattle.On(client, hopper) is { View: not null });
        battle.Server.Run(() => hopper.UnitNetworkInput.ExecuteAbility(0));
        battle.Run(0.3);
        return (hopper, hero);
    }
}
