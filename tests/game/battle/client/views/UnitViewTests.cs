/*
 * Checks what can be seen of units: their figures, effects, bars, names, sights, trails and the
 * way they turn. Each test starts a TestBattle, spawns units or takes a player's hero, and lets
 * time pass with Run, RunUntil or single ticks before it reads the view. State is changed inside
 * battle.Server.Run on the server's copy of a unit; what a joined player sees is read from the
 * copy that TestBattle.On finds in that game. Many tests first make sure that the thing in
 * question was there, so that its absence later means something.
 */
namespace Vortane.Tests;

public sealed class UnitViewTests
{
    /// <summary>Views come from pools: anything left of the last unit would be seen on the next one.</summary>
    [Fact]
    public void AFigureForgetsItsLastUnit()
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var (first, second) = (battle.Spawn("dummy", new(0, 0, 4)), battle.Spawn("dummy", new(3, 0, 4)));
        var view = first.View!;
        AddEffect(battle, first, "burning");
        battle.Run(0.2);
        // Shows that the effect did reach this view; otherwise finding it empty later would prove
        // nothing.
        Assert.Single(view.SceneObject.GetAllBelow<UnitViewVFX>());

        // The view is handed to the second unit while the first lives on. What happens to the
        // first from here on shows whether the view still listens to it.
        battle.Server.Run(() => view.Init(second, battle.Services.Resolve<IFxRoster>(), null, battle.Services.Resolve<IReadOnlyObjectCollection<uint, UnitNetwork>>(), null, battle.Services.Resolve<AreaRandom>()));
        AddEffect(battle, first, "sticky");
        battle.Server.Run(() => first.UnitNetworkState.Health = 0);
        battle.Run(0.5);
        Assert.Empty(view.SceneObject.GetAllBelow<UnitViewVFX>(inactive: true));
        // The first unit has died, yet the view must show the second: full health and the state
        // for moving.
        Assert.Equal((1, "Move"), (view.HealthBar.Ratio, view.Get<Animator>()!.StateOf()));
        // The counterpart: the view must not only have let go of the first unit but also follow
        // the second.
        battle.Server.Run(() => second.UnitNetworkState.Health = 0);
        battle.Run(0.5);
        Assert.Equal("Death", view.Get<Animator>()!.StateOf());
    }

    /// <summary>After a break of the connection, a client receives both at once.</summary>
    [Fact]
    public void AHeroWhoFellAndGotUpWithinAFrameStaysDownTheNextTime()
    {
        using var battle = new TestBattle();
        var hero = TestBattle.Hero(battle.Server);
        battle.Server.Run(() =>
        {
            // Both changes are made in one call, with no time run in between, so the view gets the
            // fall and the rise together.
            hero.UnitNetworkState.Health = 0;
            battle.Services.Resolve<IReanimationService>().Reanimate(hero);
        });
        battle.Run(0.5);
        battle.Server.Run(() => hero.UnitNetworkState.Health = 0);
        battle.Run(1);
        // The state of the animator is checked beside the hero's own, since the hero could be dead
        // while the figure stands.
        Assert.Equal((true, "Death"), (hero.IsDestroyedOrDead, hero.View!.Get<Animator>()!.StateOf()));
    }

    /// <summary>The hit comes in a step, and a shot within the frame that follows.</summary>
    [Fact]
    public void AHeroWhoIsHitJustBeforeTheFallStaysDown()
    {
        using var battle = new TestBattle();
        var hero = TestBattle.Hero(battle.Server);
        battle.Server.Run(() =>
        {
            hero.UnitActionState.TryExecute(GameContent.All.LoadNow<UnitActionConfig>("configs/actions/stagger"), 0);
            // Fall runs up to its await at once and is not waited for here; the health drops in
            // the next frame, while the battle runs on.
            Fall().Forget();
        });
        battle.Run(1);
        Assert.Equal("Death", hero.View!.Get<Animator>()!.StateOf());

        async Task Fall()
        {
            await Wait.NextFrame();
            hero.UnitNetworkState.Health = 0;
        }
    }

    /// <summary>A welder mends the same robots again and again: a new copy each time would cost the host much memory.</summary>
    [Fact]
    public void AnEffectThatReturnsHasTheSameParticles()
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var robot = battle.Spawn("dummy", new(0, 0, 4));
        // Inactive ones are searched as well, so a second copy made in a later round would be
        // found and Single would throw.
        for (var i = 0; i < 3; i++)
        {
            AddEffect(battle, robot, "burning");
            battle.Run(0.2);
            var fire = Assert.Single(robot.View!.SceneObject.GetAllBelow<SimpleParticlesUnitViewVFX>(inactive: true));
            // Keeping the same object isn't enough: it must emit again each time it is used.
            Assert.NotEqual(0, fire.Get<ParticleSystem>()!.Particles.Length);
            battle.Server.Run(() => robot.ServerRemoveUnitEffects(UnitEffectTypes.InflictDamage));
            // The next round may begin only when the effect has been put away, or it would meet
            // one that is still fading.
            battle.RunUntil(() => !fire.SceneObject.Active);
        }
    }

    /// <summary>The end of the effect is sent before the watching clients have been told of its beginning.</summary>
    [Fact]
    public void AnEffectThatKillsAtOnceLeavesNothingOnTheBody()
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var robot = battle.Spawn("dummy", new(0, 0, 4));
        // With a health of 1, the first damage of the burning kills.
        battle.Server.Run(() => robot.UnitNetworkState.Health = 1);
        AddEffect(battle, robot, "burning");
        // Read right after the effect was added, without running the battle on: the robot is
        // already dead and its list of effects empty.
        Assert.Equal((true, 0), (robot.UnitNetworkState.IsDead, robot.UnitNetworkEffects.States.Count));
        Assert.Empty(robot.View!.SceneObject.GetAllBelow<UnitViewVFX>());
    }

    [Fact]
    public void WhatARobotWasMarkingIsNotMarkedByTheNext()
    {
        using var battle = new TestBattle(content: UnitContent.All);
        // The hauler's ability is used with a player's unit standing 6 ahead of it.
        battle.Spawn("dummy", new(0, 0, 12), BattleUnitType.Player);
        var (first, spawning) = (battle.Spawn("hauler", new(0, 0, 6)), battle.Services.Resolve<IBotSpawnFacade>());
        battle.Run(0.3);
        var (view, mark) = (first.View!, first.View!.SceneObject.Find("Mark")!);
        battle.Server.Run(() => first.UnitNetworkInput.ExecuteAbility(0));
        battle.Run(0.3);
        // The mark has to be seen once, or the last check would pass without any mark having been
        // shown.
        Assert.True(mark.Active);
        battle.Server.Run(() => spawning.DestroyBot(first));
        // The tuple is evaluated from left to right, so the mark is read after the new hauler has
        // spawned. Getting the same view back proves that it was reused and that the mark belongs
        // to the new robot's figure.
        Assert.Equal((view, false), (battle.Spawn("hauler", new(0, 0, 6)).View, mark.Active));
    }

    [Fact]
    public void NamesOfHeroesWhoStandTogetherCanBeRead()
    {
        using var battle = new TestBattle();
        UnitNetwork[] friends = [TestBattle.On(battle.Server, TestBattle.Hero(battle.Join()))!, TestBattle.On(battle.Server, TestBattle.Hero(battle.Join()))!];
        battle.Server.Run(() =>
        {
            // The second hero stands 0.2 to the side and 0.3 further along z, close enough for the
            // names to meet on the screen.
            for (var i = 0; i < friends.Length; i++)
                friends[i].UnitMovement.ResetMovement(TestBattle.Hero(battle.Server).Position + new Vector3(3 + i * 0.2f, 0, i * 0.3f), Vector3.Zero);
        });
        battle.Run(1);
        var camera = battle.Server.World.Scenes.Single<BattleCamera>().Get<Camera>()!;
        var (near, far) = (Name(friends[0]), Name(friends[1]));
        // The lower edge of the far name may lie at most 1 below the upper edge of the near one,
        // so the two don't cover each other.
        Assert.True(camera.ToScreen(far.Corners.LowerLeft).Y >= camera.ToScreen(near.Corners.UpperLeft).Y - 1);

        static UiRect Name(UnitNetwork hero) => (UiRect)hero.View!.GetBelow<UnitStateView>()!.UnitName.Transform;
    }

    [Theory]
    [InlineData("the sweeper's dust", "sweeper")]
    [InlineData("a boss's bar", "gantry")]
    public void WhoComesLateSeesNothingOfTheBeaten(string why, string id)
    {
        using var battle = new TestBattle(dedicated: true);
        // Somebody is in the battle when the robot falls; the second player joins only afterwards.
        battle.Join();
        var robot = battle.Spawn(id, new(0, 0, 9));
        battle.Server.Run(() => robot.UnitNetworkState.Health = 0);
        var late = battle.Join();
        battle.Run(0.5);
        // The robot must exist in the latecomer's game; without it there could be neither dust nor
        // bar.
        Assert.NotNull(TestBattle.On(late, robot));
        Assert.True(late.World.Scenes.All<CloudClientViewComponent>().All(cloud => !cloud.SceneObject.Find("Cloud")!.Active), why);
        Assert.False(late.World.Scenes.Single<UIBossPhasesMediator>().GetBelow<UISmoothActivator>(inactive: true)!.IsActive, why);
    }

    [Fact]
    public void UnlimitedAmmunitionIsSeenOnANewFigureToo()
    {
        using var battle = new TestBattle();
        var hero = TestBattle.Hero(battle.Server);
        AddEffect(battle, hero, "bottomless-pockets");
        var bullets = (BulletsView)hero.View!.BulletsView!;
        // The first round checks a figure that was there when the effect came. Then the counter is
        // initialised again with the same state, and the second round checks one that begins with
        // the effect already present.
        for (var i = 0; i < 2; i++)
        {
            Assert.Equal((true, false), (bullets.SceneObject.Find("Endless")!.Active, bullets.SceneObject.Find("Count")!.Active));
            battle.Server.Run(() => bullets.Init(hero.UnitNetworkState));
        }
    }

    /// <summary>A dummy has stamina for one dodge and two thirds of another.</summary>
    [Fact]
    public void WhoIsRestedSeesNoPartForADodgeThatCanNeverBe()
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var hero = battle.Spawn("dummy", new(0, 0, 4), BattleUnitType.Player);
        // The parts that are switched off are kept out, so Single proves that just one is shown:
        // the part for two thirds of a dodge is hidden, and the one for the whole dodge is on.
        var parts = hero.View!.StaminaBar!.GetAllBelow<CheckBox>(inactive: true).FindAll(part => part.SceneObject.Active);
        Assert.True(Assert.Single(parts).On);
    }

    /// <summary>
    /// After the reason come the share of the full health that each hit takes, the seconds between
    /// hits, and whether the figure is still seen after the last one. Hits of 0.4 beat the robot
    /// within a few tenths of a second, hits of 0.2 take about two seconds.
    /// </summary>
    [Theory]
    [InlineData("hauler", "much at once: it bursts", 0.4, 0.1, false)]
    [InlineData("hauler", "all at once: it bursts", 1, 0.1, false)]
    [InlineData("hauler", "bit by bit: it lies there", 0.2, 0.5, true)]
    [InlineData("picker", "small ones always burst", 0.2, 0.5, false)]
    [InlineData("gantry", "so do bosses", 0.2, 0.5, false)]
    public void ABeatenRobotGoes(string id, string why, float part, double pause, bool isSeen)
    {
        using var battle = new TestBattle();
        var client = battle.Join();
        var robot = battle.Spawn(id, new(0, 0, 4));
        battle.RunUntil(() => TestBattle.On(client, robot) is { View: not null });
        // Both views are kept from before the death, since the units may no longer lead to them
        // afterwards.
        var views = new[] { robot.View!, TestBattle.On(client, robot)!.View! };
        while (!robot.UnitNetworkState.IsDead)
        {
            battle.Server.Run(() => robot.UnitNetworkState.Health -= robot.UnitNetworkState.MaxHealth * part);
            // The pause also follows the last hit, so the views are checked that long after the
            // death.
            battle.Run(pause);
        }

        Assert.All(views, view => Assert.True(isSeen == view.SceneObject.Active, why));
        battle.Run(9);
        // Passes when the robot has no view any more as well as when its view is inactive.
        Assert.True(robot.View is not { SceneObject.Active: true }, "it has sunk into the ground");
    }

    [Fact]
    public void ABossWithAPhaseLeftDoesNotBurst()
    {
        using var battle = new TestBattle();
        var boss = battle.Spawn("harbourmaster", new(0, 0, 4));
        battle.Run(0.2);
        battle.Server.Run(() => boss.UnitNetworkState.Health = 0);
        battle.Run(0.1);
        // A health of 0 doesn't mean death while a phase is left: the boss lives and its figure
        // stays.
        Assert.Equal((false, true), (boss.UnitNetworkState.IsDead, boss.View!.SceneObject.Active));
        Assert.DoesNotContain(battle.Server.World.Scenes.All<ParticleSystem>(), particles => particles.SceneObject.Name == "fall-apart");
    }

    [Fact]
    public void ShotsLeaveTrailsWhereTheBulletsFly()
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var soldier = battle.Spawn("soldier", new(0, 0, 0));
        battle.Run(0.2);
        battle.Server.Run(() =>
        {
            soldier.UnitNetworkInput.SetAimDirection(Vector3.UnitX);
            soldier.UnitNetworkInput.SetShooting(true);
        });
        var trail = soldier.View!.UnitView.WeaponView!.SceneObject.Find("Trails/Trail")!.Get<ParticleSystem>()!;
        battle.RunUntil(() => trail.Particles.Length > 0);
        var velocity = trail.Particles[0].Velocity;
        Assert.Equal(soldier.RangeWeapon!.BulletSpeed, velocity.Length(), 1);
        // Both vectors have length 1, so this compares the directions alone; the speed was checked
        // before.
        Assert.True(Vector3.Distance(soldier.UnitRangeAttackCaster!.LastDirections[0], Vector3.Normalize(velocity)) < 1e-3f);
    }

    /// <summary>For a player on the host and for one who has joined.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheCounterPulsesWhenTheMagazineIsFullAgain(bool isStunned)
    {
        using var battle = new TestBattle();
        TestGame[] games = [battle.Server, battle.Join()];
        // The heroes are the server's copies, because their state is changed there. The counters
        // below are those that each player has in his own game. Index 0 is the host and 1 the
        // joined player in all these arrays.
        var heroes = Array.ConvertAll(games, game => TestBattle.On(battle.Server, TestBattle.Hero(game))!);
        var counters = Array.ConvertAll(games, game => ((BulletsView)TestBattle.Hero(game).View!.BulletsView!).SceneObject.Find("Count")!.Transform);
        // A pulse is short and could fall between two looks, so the largest scale of about 3
        // seconds is kept for each player.
        var largest = new float[2];
        battle.Server.Run(() => Array.ForEach(heroes, hero =>
        {
            // With none left, the reload would begin again after the stun.
            hero.UnitNetworkState.PatronsCount = 1;
            hero.UnitNetworkState.BehaviourState = BehaviourState.Reload;
        }));
        battle.Run(0.5);
        // The stun comes half a second into the reload and has to interrupt it, so the magazine
        // doesn't become full and nothing may pulse.
        if (isStunned)
            Array.ForEach(heroes, hero => AddEffect(battle, hero, "stunned"));
        for (var i = 0; i < 100; i++)
        {
            battle.Run(0.03);
            for (var game = 0; game < 2; game++)
                largest[game] = MathF.Max(largest[game], counters[game].LocalScale.X);
        }

        Assert.All(largest, scale => Assert.Equal(!isStunned, scale > 1.1f));
    }

    /// <summary>If the robot recoiled before the shot as well, players couldn't see when to dodge.</summary>
    [Theory]
    [InlineData("riveter")]
    [InlineData("inspector")]
    [InlineData("foreman")]
    [InlineData("welder")]
    [InlineData("surveyor")]
    public void RobotsTakeAimAndRecoilAtTheShot(string id)
    {
        using var battle = new TestBattle();
        var robot = battle.Spawn(id, new(0, 0, 6));
        battle.RunUntil(() => robot.View.Exists());
        var animator = robot.View!.SceneObject.GetBelow<Animator>()!;
        var (seen, shots) = (new List<string>(), 0);
        robot.ShootingLogic.OnShoot += () => shots++;
        battle.Server.Run(() => robot.UnitNetworkInput.SetShooting(true));
        // Until the first shot this adds 0, so the loop waits for as long as the robot aims. After
        // that it adds the number of shots, which leaves a few more ticks to see the recoil.
        for (var after = 0; after < 5; after += shots)
        {
            battle.Run(0.02);
            // The state is noted together with the number of shots: a recoil that came too early
            // would appear as "Shoot 0".
            seen.Add($"{animator.StateOf(1)} {shots}");
        }

        // Distinct keeps the order of first appearance, so the list also proves that aiming comes
        // before the recoil. States beginning with "Ready" don't matter here and are left out.
        Assert.Equal(["TakeAim 0", "Shoot 1"], seen.Distinct().Where(state => !state.StartsWith("Ready", StringComparison.Ordinal)));
    }

    [Fact]
    public void TheSightEndsAtWalls()
    {
        using var battle = new TestBattle();
        var hero = TestBattle.Hero(battle.Server);
        var sight = hero.View!.GetBelow<WeaponSight>()!;
        battle.Server.Run(() => hero.UnitMovement.ResetMovement(new(0, 0, -5.5f), Vector3.Zero));
        battle.Run(0.5);
        // Only vertices near the middle line count, so parts of the mesh further to the side can't
        // hide that the middle has been cut short.
        float Reach() => sight.Get<MeshRenderer>()!.Mesh!.Vertices.Where(vertex => MathF.Abs(vertex.X) < 0.5f).Max(vertex => vertex.Z);
        // From this place nothing is in the way, so the sight has its full length. This is what
        // the wall must shorten.
        Assert.Equal(hero.RangeWeapon!.MaxDistance, Reach(), 0.1f);

        battle.Server.Run(() =>
        {
            var wall = new SceneObject(battle.Server.World, "wall");
            wall.Transform.Position = hero.Position + Vector3.UnitZ * 4;
            wall.Add<BoxCollider>().Size = new(9, 4, 0.2f);
        });
        battle.Run(0.2);
        // The wall's centre is 4 away and it is 0.2 thick, so its near side is at 3.9.
        Assert.Equal(3.9f, Reach(), 0.1f);
    }

    /// <summary>The line of a Surveyor crosses the screen, while the robot itself is often outside.</summary>
    [Theory]
    [InlineData("at the hero", 0, true)]
    [InlineData("past him", 40, false)]
    [InlineData("away from him", 180, false)]
    public void APointerLeadsToWhoTakesAimAtThePlayer(string aim, float aside, bool isPointed)
    {
        using var battle = new TestBattle();
        var hero = TestBattle.Hero(battle.Server);
        var surveyor = battle.Spawn("surveyor", hero.Position - Vector3.UnitZ * 9);
        var pointers = battle.Services.Resolve<UIPointerTargetTransformCollection>();
        var sign = surveyor.View!.SceneObject.Find("Measuring")!;
        bool IsPointed() => pointers.TryGet(sign.Transform, out _);
        battle.Run(0.2);
        // Neither sign nor pointer may be there before the robot takes aim, or the later checks
        // would say nothing about aiming.
        Assert.Equal((false, false), (sign.Active, IsPointed()));

        battle.Server.Run(() =>
        {
            surveyor.UnitNetworkInput.SetAimDirection(Vector3.Transform(Vector3.UnitZ, Angles.FromEuler(new(0, aside, 0))));
            surveyor.UnitNetworkInput.SetShooting(true);
        });
        battle.Run(0.5);
        // The sign is shown wherever the robot aims; only the pointer depends on whether the line
        // leads to the hero.
        Assert.True((true, isPointed) == (sign.Active, IsPointed()), aim);
        // The robot dies while it aims, which must take away both the sign and the pointer.
        battle.Server.Run(() => surveyor.UnitNetworkState.Health = 0);
        battle.Run(0.2);
        Assert.Equal((false, false), (sign.Active, IsPointed()));
    }

    [Fact]
    public void TheRingOpensWhereThePlayerStands()
    {
        using var battle = new TestBattle();
        var hero = TestBattle.Hero(battle.Server);
        var hauler = battle.Spawn("hauler", hero.Position + Vector3.UnitZ * 5);
        battle.Run(0.2);
        var mesh = hauler.View!.DamageZoneView.GetBelow<MeshRenderer>()!.Mesh!;
        // The distance of the outermost vertex from the middle. The vertices are read anew with
        // each call, so a ring that changes within the same mesh is noticed.
        float Widest() => mesh.Vertices.Max(vertex => vertex.Length());
        Assert.Equal(26, mesh.Vertices.Length);
        Assert.Equal(1.3f, Widest(), 1e-3f);

        // It faces along z, so the hero sees its weak back.
        battle.Server.Run(() => hero.UnitNetworkState.Target = hauler.Identity);
        // The ring needs some time to grow from 1.3 to 1.7, and again to shrink.
        battle.Run(0.3);
        Assert.Equal(1.7f, Widest(), 1e-3f);
        battle.Server.Run(() => hero.UnitNetworkState.Target = null);
        battle.Run(0.3);
        Assert.Equal(1.3f, Widest(), 1e-3f);
    }

    [Fact]
    public void TheRingStaysOpenWhenABossGetsAnotherFigure()
    {
        using var battle = new TestBattle();
        var hero = TestBattle.Hero(battle.Server);
        var boss = battle.Spawn("harbourmaster", hero.Position - Vector3.UnitZ * 5);
        battle.Server.Run(() => hero.UnitNetworkState.Target = boss.Identity);
        battle.Run(0.3);
        // The width is measured here, while the first figure is still the boss's view; the helper
        // reads whichever view the boss has when it is called.
        var (first, widest) = (boss.View, Widest());
        battle.Server.Run(() => boss.UnitNetworkState.Health *= 0.2f);
        battle.Run(0.5);
        // Proves that the loss of health did change the figure; otherwise the same open ring would
        // be measured twice.
        Assert.NotSame(first, boss.View);
        // The target stays the same throughout, so the new figure must open its ring without being
        // told of a change.
        Assert.Equal((1.7f, 1.7f), (widest, Widest()));

        float Widest() => MathF.Round(boss.View!.DamageZoneView.GetBelow<MeshRenderer>()!.Mesh!.Vertices.Max(vertex => vertex.Length()), 3);
    }

    /// <summary>Only ten times a second does a client learn where others look and aim.</summary>
    [Fact]
    public void FriendsAreSeenTurningEvenly()
    {
        // How far the friend turns in each tick: from -120 to 38 degrees over the 80 ticks.
        const float degrees = 2;
        using var battle = new TestBattle();
        var client = battle.Join();
        var friend = TestBattle.Hero(battle.Server);
        var view = TestBattle.On(client, friend)!.View!;
        battle.Server.Run(() => friend.UnitNetworkInput.SetShooting(true));
        var (body, weapon) = (new List<float>(), new List<float>());
        for (var tick = 0; tick < 80; tick++)
        {
            // Past 0, and up to the chest of a boss.
            var yaw = tick * degrees - 120;
            battle.Server.Run(() =>
            {
                friend.UnitNetworkInput.YRotation = yaw;
                friend.UnitNetworkInput.SetAimDirection(new Vector3(0, 0.2f, 1).RotateY(yaw));
            });
            battle.Net.Tick();
            body.Add(view.Transform.EulerAngles.Y);
            // The height is removed, so the upward aim doesn't enter into the angle about the
            // vertical axis.
            weapon.Add(Angles.Signed(Vector3.UnitZ, view.WeaponViewDirection with { Y = 0 }, Vector3.UnitY));
        }

        // The first 40 ticks are left for catching up. Then each tick must turn body and weapon by
        // 0.5 to 3 degrees: a view that waited for news would stand still for some ticks and jump
        // in others.
        foreach (var yaws in new[] { body, weapon })
            Assert.All(yaws.Skip(40).Zip(yaws.Skip(41)), pair => Assert.InRange(Angles.Difference(pair.First, pair.Second), degrees / 4, degrees * 1.5f));
    }

    [Fact]
    public void NewUnitsAreSeenFacingTheRightWayAtOnce()
    {
        using var battle = new TestBattle();
        var client = battle.Join();
        var robot = battle.Spawn("hauler", new(0, 0, 3), yaw: 180);
        // Stops as soon as the client has the view, so a figure that only then began to turn round
        // would be caught.
        battle.RunUntil(() => TestBattle.On(client, robot)?.View is not null);
        Assert.Equal(180, TestBattle.On(client, robot)!.View!.Transform.EulerAngles.Y, 0.1f);
    }

    /// <summary>The hero has turned round since the last shots.</summary>
    [Fact]
    public void FriendsRaiseTheirWeaponsToTheNewAimAtOnce()
    {
        using var battle = new TestBattle(content: IdleMission.Content);
        var client = battle.Join();
        var friend = TestBattle.Hero(battle.Server);
        var view = TestBattle.On(client, friend)!.View!;
        var (yaw, ways) = (0f, new List<float>());
        // The first round only leaves an old aim at 120 degrees behind. The second aims the
        // opposite way, and since the list is begun anew in each round, the checks at the end see
        // the second alone.
        foreach (var next in new[] { 120, -60 })
        {
            // FromAim reads this variable, so it must hold the new direction before the first
            // measurement.
            yaw = next;
            battle.Server.Run(() =>
            {
                friend.UnitNetworkInput.SetShooting(false);
                friend.UnitNetworkInput.YRotation = yaw;
            });
            // Gives the body time to turn round while the weapon is not in use.
            battle.Run(1);
            ways = [FromAim()];
            battle.Server.Run(() =>
            {
                friend.UnitNetworkInput.SetAimDirection(Vector3.UnitZ.RotateY(yaw));
                friend.UnitNetworkInput.SetShooting(true);
            });
            for (var tick = 0; tick < 30; tick++)
            {
                battle.Net.Tick();
                ways.Add(FromAim());
            }
        }

        // On its way the weapon may get at most 2 degrees further from the new aim than it was at
        // the start. If it came up at the old aim first, it would be about 180 degrees off.
        Assert.InRange(ways.Max(), 0, ways[0] + 2);
        Assert.InRange(ways[^1], 0, 1);

        float FromAim() => Math.Abs(Angles.Difference(yaw, Angles.Signed(Vector3.UnitZ, view.WeaponViewDirection, Vector3.UnitY)));
    }

    /// <summary>
    /// Looks the effect up by its id, creates a state for it with the unit's own identity and adds
    /// it, all within the server's game. The unit must therefore be the server's copy.
    /// </summary>
    private static void AddEffect(TestBattle battle, UnitNetwork unit, string id) => battle.Server.Run(() =>
    {
        var config = battle.Services.Resolve<IConfigCollection<UnitEffectConfig>>()[id];
        unit.ServerAddUnitEffect(battle.Services.Resolve<UnitEffectStateFactory>().Create(config, unit.Identity));
    });
}
