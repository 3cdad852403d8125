namespace Vortane.Tests.Battle;

/// <summary>How the AI moves robots. The marksman's weapon has a range of 9 metres.</summary>
public sealed class UnitAITests : IDisposable
{
    private readonly TestBattle _battle;

    public UnitAITests()
    {
        _battle = new TestBattle(content: UnitContent.All);
        _battle.Server.Run(() =>
        {
            TestBattle.Hero(_battle.Server).Transform.Position = new(-12, 0, -30);
            foreach (var everywhere in _battle.Server.World.Scenes.All<AIGlobalVisionTrigger>())
                everywhere.SwitchedOn = false;
        });
    }

    public void Dispose() => _battle.Dispose();

    [Theory]
    [InlineData("too near", 7.1f, "back")]
    [InlineData("where it wants to be", 7.7f, "aside")]
    [InlineData("too far", 8.2f, "ahead")]
    [InlineData("out of reach", 9.5f, "ahead")]
    public void KeepsTheDistanceOfItsWeapon(string why, float distance, string expected)
    {
        var robot = SpawnEnemy("marksman", new(-2, 0, -1));
        var target = _battle.Spawn("dummy", new(-2, 0, 6), BattleUnitType.Player);
        _battle.Server.Run(() =>
        {
            var data = robot.ServerUnitAi!.Data;
            data.SetAttackTarget(target);
            data.RefreshTarget();
            target.Transform.Position += Vector3.UnitZ * (distance - data.DistToTarget);
            robot.ServerUnitAi.Update(0.02f);
            var move = robot.UnitNetworkInput.Move;
            var seen = MathF.Abs(move.X) > 0.9f ? "aside" : move.Y > 0.9f ? "ahead" : move.Y < -0.9f ? "back" : $"{move}";
            Assert.True(expected == seen, $"{why}, {data.DistToTarget}: {seen}");
        });
    }

    /// <summary>A robot that continued in the same direction would soon be too near or too far again, and walk to and fro.</summary>
    [Theory]
    [InlineData(7.1f)]
    [InlineData(8.2f)]
    public void StepsAsideAsSoonAsTheDistanceIsRight(float before)
    {
        var robot = SpawnEnemy("marksman", new(-2, 0, -1));
        var target = _battle.Spawn("dummy", new(-2, 0, 6), BattleUnitType.Player);
        _battle.Server.Run(() =>
        {
            var data = robot.ServerUnitAi!.Data;
            data.SetAttackTarget(target);
            foreach (var distance in new[] { 7.7f, before, 7.7f })
            {
                data.RefreshTarget();
                target.Transform.Position += Vector3.UnitZ * (distance - data.DistToTarget);
                robot.ServerUnitAi.Update(0.02f);
            }

            Assert.Equal(1, MathF.Abs(robot.UnitNetworkInput.Move.X));
        });
    }

    /// <summary>Each step aside brought it out of the right distance again and each correction back, up to 30 times a second.</summary>
    [Theory]
    [InlineData(7.15f, 7.25f)]
    [InlineData(8.15f, 8.05f)]
    public void DoesNotTrembleAtTheLimitsOfItsDistance(float wrong, float right)
    {
        var robot = SpawnEnemy("marksman", new(-2, 0, -1));
        var target = _battle.Spawn("dummy", new(-2, 0, 6), BattleUnitType.Player);
        _battle.Server.Run(() =>
        {
            var data = robot.ServerUnitAi!.Data;
            data.SetAttackTarget(target);
            var moves = new HashSet<Vector2>();
            foreach (var distance in new[] { wrong, right, wrong, right })
            {
                data.RefreshTarget();
                target.Transform.Position += Vector3.UnitZ * (distance - data.DistToTarget);
                robot.ServerUnitAi.Update(0.02f);
                moves.Add(robot.UnitNetworkInput.Move);
            }

            Assert.Single(moves);
        });
    }

    /// <summary>It is too near to its target, but a step back would hide the target: robots that took it would walk to and fro.</summary>
    [Fact]
    public void StepsAsideWhereAStepBackWouldHideItsTarget()
    {
        var robot = SpawnEnemy("marksman", new(-2, 0, -1));
        var target = _battle.Spawn("dummy", new(1, 0, 2), BattleUnitType.Player);
        _battle.Server.Run(() =>
        {
            var wall = new SceneObject(_battle.Server.World, "wall").Add<BoxCollider>();
            wall.Size = new(1, 10, 0.1f);
            wall.Transform.Position = robot.ShootPoint + new Vector3(-0.2f, 0, -0.2f);
            wall.Transform.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI / 4);
            var data = robot.ServerUnitAi!.Data;
            data.SetAttackTarget(target);
            data.RefreshTarget();
            UnitAIHelper.TurnToAttackTarget(data);
            wall.SwitchedOn = false;
            UnitAIHelper.MoveInRangeAttack(data);
            Assert.Equal(-Vector2.UnitY, robot.UnitNetworkInput.Move);
            foreach (var isHidden in new[] { true, false, true })
            {
                wall.SwitchedOn = isHidden;
                UnitAIHelper.MoveInRangeAttack(data);
                Assert.Equal(1, MathF.Abs(robot.UnitNetworkInput.Move.X));
            }
        });
    }

    /// <summary>It backed away from its target into the corner, and went on running there.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void LeavesACornerAlongTheWall(int wayOut)
    {
        var robot = SpawnEnemy("marksman", new(-2, 0, -1));
        var target = _battle.Spawn("dummy", new(-2, 0, 4), BattleUnitType.Player);
        _battle.Server.Run(() =>
        {
            var ground = new SceneObject(_battle.Server.World, "ground");
            ground.Transform.Position = new(-2 + 9.8f * wayOut, 0, 8.8f);
            ground.Add<WalkableGround>().Size = new(20, 4, 20);
            robot.ServerUnitAi!.Data.SetAttackTarget(target);
            robot.ServerUnitAi.Update(0.02f);
            Assert.Equal(new Vector2(wayOut, 0), robot.UnitNetworkInput.Move);
        });
    }

    /// <summary>Shooters took some steps towards each new target behind them, and then back.</summary>
    [Fact]
    public void TurnsToATargetInReachWithoutWalkingToIt()
    {
        var robot = SpawnEnemy("marksman", new(-2, 0, 0));
        var target = _battle.Spawn("dummy", new(-2, 0, -7.7f), BattleUnitType.Player);
        _battle.Server.Run(() =>
        {
            robot.ServerUnitAi!.Data.SetAttackTarget(target);
            robot.ServerUnitAi.Update(0.02f);
            Assert.InRange(robot.UnitNetworkInput.Move.Y, -1, 0);
        });
    }

    /// <summary>Robots can't see through walls. But a robot that is shot knows the attacker, and tells the robots near it.</summary>
    [Fact]
    public void RobotsTellEachOtherWhoShoots()
    {
        var wall = new SceneObject(_battle.Server.World, "wall").Add<BoxCollider>();
        wall.Size = new(30, 10, 0.2f);
        wall.Transform.Position = new(0, 0, 3);
        var hidden = _battle.Spawn("dummy", new(0, 0, 6), BattleUnitType.Player);
        UnitNetwork[] robots = [SpawnEnemy("brawler", new(-1, 0, 0)), SpawnEnemy("brawler", new(1, 0, 0))];
        _battle.Run(3);
        Assert.All(robots, robot => Assert.Null(robot.ServerUnitAi!.Data.AttackTarget));
        _battle.Server.Run(() => _battle.Services.Resolve<IDamageService>().TakeDamage(new DamageSourceDTO(1, DamageType.Range, 1), hidden, robots[0], robots[0].FocusPoint));
        _battle.Run(3);
        Assert.All(robots, robot => Assert.Equal(hidden, robot.ServerUnitAi!.Data.AttackTarget));
    }

    /// <summary>A burning robot is the source of its own damage, so it "sees" itself, too.</summary>
    [Fact]
    public void BurningRobotDoesNotStepAsideForHimself()
    {
        var robot = SpawnEnemy("brawler", new(0, 0, 0));
        var target = _battle.Spawn("dummy", new(0, 0, 12), BattleUnitType.Player);
        _battle.Run(1);
        _battle.Server.Run(() =>
        {
            var data = robot.ServerUnitAi!.Data;
            _battle.Services.Resolve<IDamageService>().TakeDamage(new DamageSourceDTO(1, DamageType.Fire, 1), robot, robot, Vector3.Zero);
            data.SetAttackTarget(target);
            data.RefreshTarget();
            Assert.Equal(Vector3.UnitZ, data.BypassAllyDir(Vector3.UnitZ));
        });
    }

    /// <summary>It ran on as before for up to a second, past corners and away from its target.</summary>
    [Fact]
    public void StepsRoundAFriendOnTheWayThatItHasNow()
    {
        var robot = SpawnEnemy("brawler", new(0, 0, 0));
        var friend = SpawnEnemy("brawler", new(0, 0, 2));
        _battle.Run(3);
        var target = _battle.Spawn("dummy", new(0, 0, 12), BattleUnitType.Player);
        _battle.Server.Run(() =>
        {
            var data = robot.ServerUnitAi!.Data;
            data.SetAttackTarget(target);
            data.RefreshTarget();
            friend.Transform.Position = robot.Position + Vector3.UnitZ * 2;
            foreach (var way in new[] { Vector3.UnitZ, -Vector3.UnitX })
                Assert.Equal(30, Angles.Between(way, data.BypassAllyDir(way)), 0.1f);
        });
    }

    /// <summary>It looked at its new target and went on to the old one, or to its home, often backwards.</summary>
    [Fact]
    public void GoesToItsNewTargetAtOnce()
    {
        var robot = SpawnEnemy("brawler", new(0, 0, 0));
        robot.ServerUnitAi!.SetHomePositionProvider(new StaticPositionProvider(new(-15, 0, 0)));
        _battle.RunUntil(() => robot.UnitNetworkInput.Move != Vector2.Zero);
        var near = _battle.Spawn("dummy", new(0, 0, 4), BattleUnitType.Player);
        var far = _battle.Spawn("dummy", new(0, 0, -5), BattleUnitType.Player);
        foreach (var target in new[] { near, far })
        {
            _battle.RunUntil(() => robot.ServerUnitAi.Data.AttackTarget == target);
            _battle.Run(0.1);
            Assert.Equal(1, robot.UnitNetworkInput.Move.Y, 0.1f);
            _battle.Server.Run(() => near.Transform.Position = new(0, 0, 18));
        }
    }

    /// <summary>The totem stands in a gap between two low walls, so the way leads round one of them.</summary>
    [Fact]
    public void WalksRoundATotemInItsWay()
    {
        foreach (var side in new[] { -1, 1 })
        {
            var wall = new SceneObject(_battle.Server.World, "wall").Add<BoxCollider>();
            wall.Size = new(3, 0.8f, 0.4f);
            wall.Transform.Position = new(side * 2.3f, 0.4f, 3);
        }

        var target = _battle.Spawn("dummy", new(0, 0, 6), BattleUnitType.Player);
        _battle.Server.Run(() => _battle.Services.Resolve<ObjectCommandSender<TotemConfig>>()
            .SendInstantiateForUnit(_battle.Services.Resolve<IConfigCollection<TotemConfig>>()["signal-lamp"], target.Identity, new(0, 0, 3)));
        _battle.Run(0.3);
        SpawnEnemy("brawler", new(0, 0, 0));
        _battle.Run(6);
        Assert.InRange(target.UnitNetworkState.Health, 1, 999);
    }

    /// <summary>In the first phase it has none.</summary>
    [Fact]
    public void BossUsesTheGunOfHisNextPhase()
    {
        var target = _battle.Spawn("dummy", new(0, 0, 5), BattleUnitType.Player);
        var boss = SpawnEnemy("boss", new(0, 0, 0));
        _battle.RunUntil(() => boss.ServerUnitAi!.Data.AttackTarget == target);
        _battle.Server.Run(() => boss.UnitNetworkState.Health = 400);
        _battle.RunUntil(() => target.UnitNetworkState.Health < 1000);
    }

    /// <summary>The surveyor retreats at three tenths of its health in this battle, which is half of the health in its config.</summary>
    [Theory]
    [InlineData(0.55f, false)]
    [InlineData(0.29f, true)]
    public void GoesToBeMendedWhenLittleIsLeft(float share, bool expected)
    {
        var content = GameContent.OpenWithDifficulty(new ContentTexts
        {
            ["configs/difficulty.json"] = """{ "type": "HealthIncreasingServiceConfig", "defaultModifiers": [{ "ddaLevel": 1, "healthModifier": 0.5 }] }""",
            ["configs/ai/careful.json"] = """{ "type": "UnitAIConfig", "visionRadius": 16, "retreatHealthLimit": 0.3 }""",
        });
        content.ReadsAtOnce = true;
        using var battle = new TestBattle(content: content);
        var robot = SpawnEnemy("surveyor", new(0, 0, 6), battle);
        battle.Server.Run(() =>
        {
            Assert.Equal(robot.UnitNetworkState.UnitConfig!.Health / 2, robot.UnitNetworkState.MaxHealth);
            robot.UnitNetworkState.Health = share * robot.UnitNetworkState.MaxHealth;
            robot.ServerUnitAi!.Data.LastDamageTime = robot.ServerUnitAi.Data.Now;
            Assert.Equal(expected, UnitAIHelper.CheckNeedRetreat(robot.ServerUnitAi.Data));
        });
    }

    /// <summary>Robots that ran past their refuge and back trembled there, and slid away on clients.</summary>
    [Theory]
    [InlineData(3f, true)]
    [InlineData(0.3f, false)]
    public void RunsUntilHeHasReachedHisRefuge(float distance, bool expected)
    {
        var robot = SpawnEnemy("marksman", new(-2, 0, -1));
        _battle.Run(0.2);
        _battle.Server.Run(() =>
        {
            var data = robot.ServerUnitAi!.Data;
            data.SetRetreatPoint(robot.Position + Vector3.UnitX * distance);
            UnitAIHelper.RetreatMove(data);
            Assert.Equal(expected, robot.UnitNetworkInput.Move != Vector2.Zero);
        });
    }

    /// <summary>The hero has enough stamina to keep dodging, and each dodge would restart the reload.</summary>
    [Fact]
    public void HeroReloadsWhileHeRunsAway()
    {
        using var battle = new TestBattle(content: GameContent.All);
        var boje = SpawnAlly(battle);
        SpawnEnemy("hauler", boje.Position + new Vector3(0, 0, 4), battle);
        battle.RunUntil(() => !boje.ServerUnitAi!.Data.AttackTarget.IsNullDestroyedOrDead());
        battle.Server.Run(() => boje.UnitNetworkState.PatronsCount = 0);
        battle.RunUntil(() => boje.CurrentBehaviourState == BehaviourState.Reload);
        battle.Run(boje.RangeWeapon!.ReloadSeconds + 1);
        Assert.NotEqual(0, boje.UnitNetworkState.PatronsCount);
    }

    /// <summary>
    /// The ally bot comes from far away, then stays near; a fallen player is helped up in the time of one helper, with
    /// or without enemies near.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EscortStaysWithItsPlayer(bool inFight)
    {
        using var battle = new TestBattle(content: GameContent.All);
        var hero = TestBattle.Hero(battle.Server);
        var ally = SpawnAlly(battle);
        battle.Run(0.5);
        battle.Server.Run(() => hero.Transform.Position = ally.Position + new Vector3(0, 0, 12));
        var (way, last) = (0f, ally.Position);
        for (var i = 0; i < 100; i++)
        {
            battle.Run(0.1);
            way += Vector3.Distance(last, ally.Position);
            last = ally.Position;
        }

        Assert.InRange(way, 5, 20);
        for (var i = 0; i < (inFight ? 4 : 0); i++)
            SpawnEnemy(i % 2 == 0 ? "picker" : "riveter", hero.Position + new Vector3(i * 2 - 3, 0, 7), battle);
        battle.Server.Run(() => battle.Services.Resolve<IDamageService>().KillInstantly(hero, hero));
        battle.Run(5);
        Assert.NotEqual(BehaviourState.Dead, hero.CurrentBehaviourState);
    }

    /// <summary>Most places round a player in a corner are behind its walls: allies who wanted to get there ran on the spot.</summary>
    [Fact]
    public void EscortComesToRestBesideAPlayerInACorner()
    {
        using var battle = new TestBattle(content: GameContent.All);
        var hero = TestBattle.Hero(battle.Server);
        var ally = SpawnAlly(battle);
        battle.Server.Run(() => hero.Transform.Position = new(21, 0, -21));
        battle.Run(9);
        var walked = 0;
        for (var i = 0; i < 60; i++)
        {
            battle.Run(0.05);
            walked += ally.UnitNetworkInput.WantsToWalk ? 1 : 0;
        }

        Assert.InRange(Vector3.Distance(ally.Position, hero.Position), 0, 8);
        Assert.InRange(walked, 0, 40);
    }

    /// <summary>Allies turned their backs on the other robots after each one that fell, and ran to a player far behind them.</summary>
    [Theory]
    [InlineData(3, false)]
    [InlineData(12, false)]
    [InlineData(3, true)]
    public void EscortLooksOnWhenItsTargetHasFallen(float toPlayer, bool isPlayerDown)
    {
        using var battle = new TestBattle(content: GameContent.All);
        var hero = TestBattle.Hero(battle.Server);
        var ally = SpawnAlly(battle);
        battle.Server.Run(() => hero.Transform.Position = ally.Position - new Vector3(0, 0, toPlayer));
        var robot = battle.Spawn("hauler", ally.Position + new Vector3(0, 0, 6));
        battle.Spawn("hauler", ally.Position + new Vector3(0, 0, 9));
        battle.RunUntil(() => ally.ServerUnitAi!.Data.AttackTarget == robot);
        battle.Run(0.2);
        battle.Server.Run(() =>
        {
            var damage = battle.Services.Resolve<IDamageService>();
            damage.KillInstantly(robot, robot);
            if (isPlayerDown)
                damage.KillInstantly(hero, hero);
        });
        for (var i = 0; i < 20; i++)
        {
            battle.Run(0.05);
            Assert.Equal(0, ally.UnitNetworkInput.YRotation, 30f);
        }
    }

    private static UnitNetwork SpawnAlly(TestBattle battle)
    {
        UnitNetwork ally = null!;
        battle.Server.Run(() => ally = battle.Services.Resolve<IBotSpawnFacade>()
            .SpawnAllyBot("Teacup", new HeroDto(battle.Services.Resolve<IConfigCollection<UnitConfig>>()["boje"], 0, [], [])));
        return ally;
    }

    private static UnitNetwork SpawnEnemy(string id, Vector3 position, TestBattle battle)
    {
        UnitNetwork unit = null!;
        battle.Server.Run(() => unit = battle.Services.Resolve<IBotSpawnFacade>().SpawnEnemyBot(
            battle.Services.Resolve<IConfigCollection<UnitConfig>>()[id], position, new StaticPositionProvider(position), 0));
        return unit;
    }

    private UnitNetwork SpawnEnemy(string id, Vector3 position) => SpawnEnemy(id, position, _battle);
}
