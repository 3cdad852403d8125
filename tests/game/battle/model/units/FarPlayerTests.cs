namespace Vortane.Tests;

/// <summary>Players with a slow connection fight as well as the host.</summary>
public sealed class FarPlayerTests
{
    /// <summary>A battle without any robots of its own.</summary>
    private static readonly Content Quiet = GameContent.OpenAtOnce(new ContentTexts
    {
        ["configs/waves/rust-harbour.json"] = $$"""{ "type": "SurvivalModeConfig", "waves": [{{string.Join(", ", Enumerable.Repeat("""
            { "preparationDuration": 10000, "spawners": ["A"], "subwaves": [{ "spawnableGroups": [{ "spawnable": "configs/units/picker", "count": 1 }] }] }
            """, 3))}}] }""",
        // A fixed speed, even if the robots of the game become faster.
        ["configs/units/walker.json"] = """{ "type": "UnitConfig", "from": "configs/units/riveter", "id": "walker", "speed": 3.8 }""",
    });

    /// <summary>The hero aims automatically at a robot that walks to and fro.</summary>
    [Theory]
    [InlineData("stands", 0.05, 7)]
    [InlineData("stands", 0.1, 7)]
    [InlineData("runs", 0.05, 7)]
    [InlineData("runs", 0.1, 7)]
    [InlineData("stands", 0.1, 2.5f)]
    [InlineData("runs", 0.1, 2.5f)]
    public void HitsAsOftenAsTheHost(string who, double delay, float distance)
    {
        var (host, joined) = (Hits(runs: who == "runs", distance, null), Hits(runs: who == "runs", distance, delay));
        Assert.True(joined >= host * 0.9, $"{joined:0.00} of the shots hit, the host's {host:0.00}");
    }

    /// <summary>The player keeps changing actions, and the server is told a little later.</summary>
    [Fact]
    public void SeesTheShotsThatHeHasMade()
    {
        using var battle = Begin(0.1, 0.02, out var player, out var hero, out var served);
        var robot = battle.Spawn("riveter", new(2, 0, 3));
        battle.Run(1);
        player.Run(hero.ClientAimHelperInit);
        var (shown, made) = (0, 0);
        hero.ShootingLogic.OnShoot += () => shown++;
        served.ShootingLogic.OnShoot += () => made++;
        var input = hero.UnitNetworkInput;
        (double After, Action Begin)[] others =
        [
            (2.5, () => input.ExecuteAbility(0)), (2.5, () => input.ExecuteAbility(1)), (2.5, input.ExecuteMeleeAttack),
            (2.5, input.ExecuteReloading), (0.3, input.ExecuteDodge),
        ];
        foreach (var (after, begin) in Enumerable.Repeat(others, 6).SelectMany(round => round))
        {
            battle.Server.Run(() =>
            {
                robot.UnitNetworkState.Health = robot.UnitNetworkState.MaxHealth;
                served.ImpactState.Reset();
            });
            battle.Run(after);
            player.Run(begin);
        }

        battle.Run(1);
        Assert.True(made > 50, $"{made}");
        Assert.InRange(shown, made - 3, made + 3);
    }

    /// <summary>On a short line, the server may be a step ahead of the player's machine.</summary>
    [Fact]
    public void SeesTheLastShotOfAMagazine()
    {
        using var battle = BeginShooting(out var player, out var hero, out var served);
        var (shown, made) = (0, 0);
        hero.ShootingLogic.OnShoot += () => shown++;
        served.ShootingLogic.OnShoot += () => made++;
        for (var magazine = 0; magazine < 3; magazine++)
        {
            battle.RunUntil(() => hero.CurrentBehaviourState == BehaviourState.Reload);
            battle.RunUntil(() => hero.CurrentBehaviourState == BehaviourState.None);
            Assert.Equal(made, shown);
        }
    }

    /// <summary>On a short line, the server may have fired a shot that the player's machine is about to show.</summary>
    [Fact]
    public void SeesTheLastShotBeforeAnAbilityAndTheNextOne()
    {
        using var battle = BeginShooting(out var player, out var hero, out var served);
        var (shown, made) = (0, 0);
        hero.ShootingLogic.OnShoot += () => shown++;
        served.ShootingLogic.OnShoot += () => made++;
        battle.Net.StepAlone(player.Peer, 143.7, after: 0.01);
        battle.RunUntil(() => made > 3 && made > shown);
        player.Run(() => hero.UnitNetworkInput.ExecuteAbility(1));
        battle.Run(0.2);
        Assert.Equal(made, shown);

        battle.Server.Run(() => served.UnitNetworkState.PatronsCount = 1);
        battle.RunUntil(() => hero.CurrentBehaviourState == BehaviourState.Reload);
        battle.Run(0.1);
        Assert.Equal(made, shown);
    }

    /// <summary>The server reports earlier shots only after the trigger was pressed again. They must not be shown a second time.</summary>
    [Fact]
    public void SeesNoShotWhileHeReloads()
    {
        using var battle = BeginShooting(out var player, out var hero, out _, delay: 0.2);
        var (input, shots) = (hero.UnitNetworkInput, 0);
        hero.ShootingLogic.OnShoot += () => shots += input.HasLoweredWeapon ? 1 : 0;
        for (var magazine = 0; magazine < 5; magazine++)
        {
            battle.Run(0.5);
            player.Run(() => input.YRotation = 180);
            battle.Run(0.15);
            player.Run(() => input.YRotation = 0);
            battle.Run(0.2);
            player.Run(input.ExecuteReloading);
            battle.Run(2.2);
        }

        Assert.Equal(0, shots);
    }

    /// <summary>The hero runs in a circle: whenever the position moves backwards, the server has corrected it.</summary>
    /// <param name="interruption">Seconds, every ten seconds, in which nothing arrives.</param>
    [Theory]
    [InlineData(0.02, 0)]
    [InlineData(0.05, 0)]
    [InlineData(0.1, 0)]
    [InlineData(0.1, 0.02)]
    [InlineData(0.15, 0.1)]
    [InlineData(0.1, 0.02, 1.2)]
    public void NobodyIsPulledBackWhoDodgesOnTheRun(double delay, double loss, double interruption = 0)
    {
        using var battle = Begin(delay, loss, out var player, out var hero, out _);
        var (dodges, last) = (0, hero.Position);
        hero.UnitActionState.ActionBegun += _ => dodges++;
        for (var tick = 0; tick < 5400; tick++)
        {
            battle.Net.Wire.Loss = tick % 600 > 600 - interruption * 60 ? 1 : loss;
            player.Run(() =>
            {
                hero.UnitNetworkInput.YRotation = tick * 1.5f;
                hero.UnitNetworkInput.Move = Vector2.UnitY;
                if (tick % 180 == 0)
                    hero.UnitNetworkInput.ExecuteDodge();
            });
            battle.Net.Tick();
            var way = Vector3.Dot(hero.Position - last, hero.Transform.Forward);
            Assert.True(way > -0.1f, $"{-way:0.0} m after {dodges} dodges");
            last = hero.Position;
        }

        Assert.Equal(30, dodges);
    }

    /// <summary>The reports arrive unevenly, but the host sees the hero run smoothly.</summary>
    [Theory]
    [InlineData(60)]
    [InlineData(240)]
    public void RunsSmoothlyForTheHost(int frameRate)
    {
        using var battle = new TestBattle(content: Quiet);
        var player = battle.Join();
        battle.Net.Wire.Delay = 0.05;
        battle.Net.Wire.Jitter = 0.05;
        Place(battle, player, out var hero, out var seen);
        player.Run(() => hero.UnitNetworkInput.Move = Vector2.UnitX);
        battle.Run(0.5);
        for (var (tick, last) = (0, seen.View!.Transform.Position.X); tick < frameRate; tick++)
        {
            battle.Net.Tick(1f / frameRate);
            var now = seen.View.Transform.Position.X;
            Assert.InRange((now - last) * frameRate, 1, 8);
            last = now;
        }
    }

    /// <summary>Both keys at once: the server doesn't know yet that the hero is moving.</summary>
    [Fact]
    public void DodgesTheWayHeHasJustTaken()
    {
        using var battle = Begin(0.1, 0, out var player, out var hero, out var served);
        var start = hero.Position;
        player.Run(() =>
        {
            hero.UnitNetworkInput.Move = Vector2.UnitX;
            hero.UnitNetworkInput.ExecuteDodge();
            hero.UnitNetworkInput.Move = Vector2.Zero;
        });
        battle.Run(1);
        Assert.All([hero, served], side => Assert.True(side.Position.X > start.X + 2 && Math.Abs(side.Position.Z - start.Z) < 0.5f, $"{side.Position}, from {start}"));
    }

    /// <summary>On the player's machine the dodge has ended. On the server it may still run when the next request arrives.</summary>
    [Theory]
    [InlineData("an ability", false)]
    [InlineData("an ability", true)]
    [InlineData("a reload", false)]
    [InlineData("a blow", true)]
    public void FollowsADodge(string what, bool isRobotNear)
    {
        using var battle = Begin(0.1, 0, out var player, out var hero, out var served);
        battle.Net.Wire.Jitter = 0.03;
        var begun = 0;
        served.UnitNetworkInput.AbilityExecuting += _ => begun++;
        if (what != "an ability")
            served.UnitNetworkState.BehaviourStateChanged += () => begun += served.UnitNetworkState.BehaviourState is BehaviourState.Reload or BehaviourState.MeleeAttack ? 1 : 0;
        for (var i = 0; i < 5; i++)
        {
            battle.Server.Run(() =>
            {
                served.ImpactState.Reset();
                served.UnitNetworkState.BehaviourState = BehaviourState.None;
                served.UnitNetworkState.PatronsCount = 5;
            });
            battle.Run(0.5);
            player.Run(hero.UnitNetworkInput.ExecuteDodge);
            battle.RunUntil(() => hero.CurrentUnitActionType == UnitActionTypes.None);
            player.Run(() =>
            {
                var input = hero.UnitNetworkInput;
                if (what == "an ability")
                    input.ExecuteAbility(0);
                else if (what == "a reload")
                    input.ExecuteReloading();
                else
                    input.ExecuteMeleeAttack();
            });
            // Then its machine also asks for a blow in each step.
            for (var tick = 0; isRobotNear && tick < 12; tick++)
            {
                battle.Net.Tick();
                player.Run(hero.UnitNetworkInput.ExecuteMeleeAttack);
            }

            battle.Run(1);
        }

        Assert.Equal(5, begun);
    }

    /// <summary>As on the host's machine: the player would not see that shot.</summary>
    [Fact]
    public void NoShotComesBetweenADodgeAndAnAbility()
    {
        using var battle = Begin(0.02, 0, out var player, out var hero, out var served);
        var robot = battle.Spawn("hauler", new(2, 0, 3));
        player.Run(hero.ClientAimHelperInit);
        var shots = 0;
        served.ShootingLogic.OnShoot += () => shots++;
        for (var i = 0; i < 6; i++)
        {
            battle.Server.Run(() =>
            {
                robot.UnitNetworkState.Health = robot.UnitNetworkState.MaxHealth;
                served.ImpactState.Reset();
                served.UnitNetworkState.Stamina = served.UnitNetworkState.MaxStamina;
                served.UnitMovement.ResetMovement(new(2, 0, -4), Vector3.Zero);
            });
            battle.Run(1.2 + i * 0.01);
            player.Run(hero.UnitNetworkInput.ExecuteDodge);
            battle.Run(0.2);
            player.Run(player.World.Scenes.Single<PlayerInput>().Ability.Invoke);
            shots = 0;
            battle.RunUntil(() => hero.CurrentUnitActionType == UnitActionTypes.None);
            battle.Run(0.25);
            Assert.Equal(0, shots);
            battle.Run(0.5);
        }
    }

    /// <summary>On a short line, the player's machine may count the end of the cooldown a step before the server.</summary>
    [Fact]
    public void CastsAsSoonAsTheAbilityIsReady()
    {
        using var battle = Begin(0, 0, out var player, out var hero, out var served);
        var begun = 0;
        served.UnitNetworkInput.AbilityExecuting += _ => begun++;
        for (var cast = 1; cast <= 6; cast++)
        {
            battle.RunUntil(() => hero.ImpactRoster!.Abilities[0].CanExecute);
            player.Run(() => hero.UnitNetworkInput.ExecuteAbility(0));
            battle.Run(0.5);
            Assert.Equal(cast, begun);
        }
    }

    /// <summary>On a short line, the player's request can arrive before the server's next step.</summary>
    [Fact]
    public void ReloadsRightAfterAnAbility()
    {
        using var battle = Begin(0, 0, out var player, out var hero, out var served);
        var (input, begun) = (hero.UnitNetworkInput, 0);
        served.UnitNetworkInput.ReloadExecuting += () => begun++;
        for (var cast = 1; cast <= 6; cast++)
        {
            battle.Server.Run(() =>
            {
                served.ImpactState.Reset();
                served.UnitNetworkState.BehaviourState = BehaviourState.None;
                served.UnitNetworkState.PatronsCount = 5;
            });
            battle.Run(0.1);
            player.Run(() => input.ExecuteAbility(0));
            battle.RunUntil(() => hero.ImpactState.IsCastingAny);
            battle.RunUntil(() => input.CanExecuteReloading);
            player.Run(input.ExecuteReloading);
            battle.Run(0.1);
            Assert.Equal(cast, begun);
        }
    }

    /// <summary>A robot pushes the hero before the request arrives.</summary>
    [Fact]
    public void CastsAfterAPush()
    {
        using var battle = Begin(0.1, 0, out var player, out var hero, out var served);
        var begun = 0;
        served.UnitNetworkInput.AbilityExecuting += _ => begun++;
        player.Run(() => hero.UnitNetworkInput.ExecuteAbility(0));
        battle.Run(0.05);
        battle.Server.Run(() => served.TryExecuteUnitAction(UnitActionTypes.MiddleDamage, 0));
        battle.Run(1);
        Assert.Equal(1, begun);
    }

    /// <summary>Near a robot, the player's machine asks for blows by itself. Then the robot pushes the hero away.</summary>
    [Fact]
    public void DoesNotStrikeTheAirAfterAPush()
    {
        using var battle = Begin(0.1, 0, out var player, out var hero, out var served);
        var strikes = false;
        served.UnitNetworkState.BehaviourStateChanged += () => strikes |= served.CurrentBehaviourState == BehaviourState.MeleeAttack;
        player.Run(hero.UnitNetworkInput.ExecuteMeleeAttack);
        battle.Run(0.05);
        battle.Server.Run(() => served.TryExecuteUnitAction(UnitActionTypes.MiddleDamage, 0));
        battle.Run(1);
        Assert.False(strikes);
    }

    /// <summary>
    /// A robot stays near, so the hero strikes by itself; the player doesn't see it yet. On a short line, his machine asks for the
    /// next blow before the server's next step.
    /// </summary>
    [Theory]
    [InlineData(0, "the player asks for it")]
    [InlineData(0.1, "the player asks for it")]
    [InlineData(0, "the magazine is empty")]
    public void ReloadsAfterABlow(double delay, string why)
    {
        using var battle = Begin(delay, 0, out var player, out var hero, out var served);
        battle.Server.Run(() => served.UnitNetworkState.PatronsCount = 5);
        battle.Run(0.5);
        if (why == "the player asks for it")
            player.Run(hero.UnitNetworkInput.ExecuteReloading);
        battle.Server.Run(served.UnitNetworkInput.ExecuteMeleeAttack);
        Assert.Equal(BehaviourState.MeleeAttack, served.CurrentBehaviourState);
        if (why == "the magazine is empty")
            battle.Server.Run(() => served.UnitNetworkState.PatronsCount = 0);
        for (var tick = 0; tick < 42; tick++)
        {
            battle.Net.Tick();
            player.Run(hero.UnitNetworkInput.ExecuteMeleeAttack);
        }

        Assert.Equal(BehaviourState.Reload, served.CurrentBehaviourState);
    }

    /// <summary>The player goes on playing, and all requests arrive at once when the line works again.</summary>
    [Fact]
    public void EverythingCountsThatWasBegunDuringAnInterruption()
    {
        using var battle = Begin(0.1, 0, out var player, out var hero, out var served);
        var (input, begun) = (hero.UnitNetworkInput, new List<string>());
        served.UnitNetworkInput.AbilityExecuting += index => begun.Add($"ability {index}");
        served.UnitNetworkInput.ReloadExecuting += () => begun.Add("reload");
        battle.Server.Run(() => served.UnitNetworkState.PatronsCount = 5);
        battle.Run(0.5);
        battle.Net.Wire.Loss = 1;
        foreach (var action in new[] { input.ExecuteDodge, () => input.ExecuteAbility(0), () => input.ExecuteAbility(1), input.ExecuteReloading })
        {
            player.Run(action);
            battle.Run(0.4);
        }

        battle.Net.Wire.Loss = 0;
        battle.Run(2);
        Assert.Equal(["ability 0", "ability 1", "reload"], begun);
    }

    /// <summary>As nothing happens, the player presses the button of an ability again and again, and then another one.</summary>
    [Fact]
    public void AFreshWishCountsAfterManyEqualOnes()
    {
        using var battle = Begin(0.05, 0, out var player, out var hero, out var served);
        var begun = new List<int>();
        served.UnitNetworkInput.AbilityExecuting += begun.Add;
        battle.Server.Peer.IsCutOff = true;
        player.Run(hero.UnitNetworkInput.ExecuteDodge);
        battle.Run(0.5);
        for (var press = 0; press < 12; press++)
            player.Run(() => hero.UnitNetworkInput.ExecuteAbility(0));
        player.Run(() => hero.UnitNetworkInput.ExecuteAbility(1));
        battle.Run(0.5);
        battle.Server.Peer.IsCutOff = false;
        battle.Run(1);
        Assert.Equal([0, 1], begun);
    }

    /// <summary>The connection is interrupted for a moment, and the dodge arrives together with its end.</summary>
    [Fact]
    public void WhoHasDodgedStandsForTheServerWhereHeStands()
    {
        using var battle = Begin(0.05, 1, out var player, out var hero, out var served);
        player.Run(hero.UnitNetworkInput.ExecuteDodge);
        battle.Run(0.3);
        battle.Net.Wire.Loss = 0;
        battle.Run(1.7);
        Assert.InRange(Vector3.Distance(hero.Position, served.Position), 0, 0.1f);
    }

    /// <summary>A friend hears of the dodge together with the position of its end.</summary>
    [Fact]
    public void WhoHasDodgedStandsForFriendsWhereHeStands()
    {
        using var battle = Begin(0.05, 0, out var player, out var hero, out var served);
        var friend = battle.Join();
        battle.Run(1);
        friend.Peer.IsCutOff = true;
        player.Run(hero.UnitNetworkInput.ExecuteDodge);
        battle.Run(1.5);
        friend.Peer.IsCutOff = false;
        battle.Run(2);
        Assert.InRange(Vector3.Distance(TestBattle.On(friend, hero)!.Position, served.Position), 0, 0.1f);
    }

    /// <summary>On a friend's machine, a robot stands a little nearer than on the server, and pushes the hero aside.</summary>
    [Fact]
    public void WhoIsPushedAsideForFriendsDoesNotTremble()
    {
        using var battle = Begin(0.05, 0, out _, out var hero, out _);
        var friend = battle.Join();
        friend.Run(() =>
        {
            var robot = new SceneObject(friend.World, "robot");
            robot.Transform.Position = hero.Position + Vector3.UnitX * 0.3f;
            robot.Add<BoxCollider>();
        });
        battle.Run(3);
        var view = TestBattle.On(friend, hero)!.View!.Transform;
        var place = view.Position;
        for (var tick = 0; tick < 60; tick++)
        {
            battle.Net.Tick();
            Assert.InRange(Vector3.Distance(view.Position, place), 0, 0.01f);
        }
    }

    /// <summary>On the player's own machine, a robot still blocks the way that has already left on the server.</summary>
    [Fact]
    public void WhoIsHeldUpStandsForTheServerWhereHeStands()
    {
        using var battle = Begin(0.05, 0, out var player, out var hero, out var served);
        player.Run(() =>
        {
            var robot = new SceneObject(player.World, "robot");
            robot.Transform.Position = hero.Position + Vector3.UnitZ * 2;
            robot.Add<BoxCollider>();
            hero.UnitNetworkInput.Move = Vector2.UnitY;
        });
        battle.Run(1);
        Assert.InRange(Vector3.Distance(hero.Position, served.Position), 0, 0.3f);
        player.Run(() => hero.UnitNetworkInput.Move = Vector2.Zero);
        battle.Run(0.5);
        Assert.InRange(Vector3.Distance(hero.Position, served.Position), 0, 0.1f);
    }

    /// <summary>On the player's own machine, the hero is already outside when the trap closes.</summary>
    [Fact]
    public void WhoIsCaughtOnTheRunStaysInTheTrap()
    {
        using var battle = Begin(0.125, 0, out var player, out var hero, out var served);
        player.Run(() => hero.UnitNetworkInput.Move = Vector2.UnitY);
        battle.Run(1);
        var place = served.Position;
        var trap = (ITrap)battle.Services.Resolve<ITrapTemplateRoster>().Templates[0];
        battle.Server.Run(() => battle.Services.Resolve<ObjectCommandSender<ITrap>>().SendInstantiateForUnit(trap, served.Identity, place));
        battle.Run(1);
        Assert.True(served.UnitNetworkState.IsCaptured);
        Assert.All([hero, served], side => Assert.InRange(Vector3.Distance(side.Position, place), 0, 0.8f));
        // Nor does a changed client get it out.
        player.Run(() => hero.UnitNetworkInput.Move = Vector2.Zero);
        battle.Run(0.5);
        player.Run(() => hero.Get<UnitNetworkPosition>()!.SendTeleportToServer(served.Position - Vector3.UnitZ * 1.9f));
        battle.Run(0.3);
        Assert.InRange(Vector3.Distance(served.Position, place), 0, 0.8f);
    }

    /// <param name="delay">Seconds each way; none for the host.</param>
    private static double Hits(bool runs, float distance, double? delay)
    {
        using var battle = delay is { } seconds ? Begin(seconds, 0.02, out var player, out var hero, out var served) : BeginAsHost(out player, out hero, out served);
        var robot = battle.Spawn("walker", new(2, 0, distance - 4));
        battle.Server.Run(() => robot.UnitNetworkInput.YRotation = 180);
        battle.Run(1);
        player.Run(hero.ClientAimHelperInit);
        var (shots, hits, way) = (0, 0, 1f);
        served.ShootingLogic.OnShoot += () => shots++;
        robot.UnitNetworkState.HealthChanged += diff => hits += diff < 0 ? 1 : 0;
        for (var tick = 0; tick < 1800; tick++)
        {
            battle.Net.Tick();
            battle.Server.Run(() =>
            {
                robot.UnitNetworkState.Health = robot.UnitNetworkState.MaxHealth;
                if (Math.Abs(robot.Position.X - 2) > 2.5f)
                    robot.UnitNetworkInput.Move = new(MathF.Sign(robot.Position.X - 2), 0);
                else if (tick == 0)
                    robot.UnitNetworkInput.Move = Vector2.UnitX;
            });
            player.Run(() =>
            {
                if (Math.Abs(hero.Position.X - 2) > 3)
                    way = -MathF.Sign(hero.Position.X - 2);
                hero.UnitNetworkInput.Move = new(runs ? way : 0, 0);
            });
        }

        Assert.True(shots > 80, $"{shots} shots");
        return hits / (double)shots;
    }

    /// <param name="served">The hero on the server.</param>
    private static TestBattle Begin(double delay, double loss, out TestGame player, out UnitNetwork hero, out UnitNetwork served)
    {
        var battle = new TestBattle(dedicated: true, Quiet);
        player = battle.Join();
        battle.Net.Wire.Delay = delay;
        Place(battle, player, out hero, out served);
        battle.Net.Wire.Loss = loss;
        return battle;
    }

    /// <summary>The hero shoots at a robot that never falls.</summary>
    private static TestBattle BeginShooting(out TestGame player, out UnitNetwork hero, out UnitNetwork served, double delay = 0)
    {
        var battle = Begin(delay, 0, out player, out hero, out served);
        var robot = battle.Spawn("riveter", new(2, 0, 3));
        robot.UnitNetworkState.HealthChanged += diff => robot.UnitNetworkState.Health = robot.UnitNetworkState.MaxHealth;
        player.Run(hero.ClientAimHelperInit);
        return battle;
    }

    private static TestBattle BeginAsHost(out TestGame player, out UnitNetwork hero, out UnitNetwork served)
    {
        var battle = new TestBattle(content: Quiet);
        player = battle.Server;
        return Place(battle, player, out hero, out served);
    }

    /// <summary>Into the middle of the yard.</summary>
    private static TestBattle Place(TestBattle battle, TestGame player, out UnitNetwork hero, out UnitNetwork served)
    {
        hero = TestBattle.Hero(player);
        var onServer = served = TestBattle.On(battle.Server, hero)!;
        battle.Server.Run(() => onServer.UnitMovement.ResetMovement(new(2, 0, -4), Vector3.Zero));
        battle.Run(1);
        return battle;
    }
}
