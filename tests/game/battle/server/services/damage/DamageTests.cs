/*
 * Checks damage at three depths. The calculator is first fed with hand-made casters and receivers,
 * so that each factor can be seen alone. Then the damage service of a running battle shows which
 * unit actions a hit sets off. Last, a joined client listens while the server deals or raises
 * hits, to show that the data arrives complete, in order and once. Listeners have to subscribe
 * before the server acts, and the battle must run on for a moment before the results are read.
 */
namespace Vortane.Tests.Battle;

public sealed class DamageTests
{
    /// <summary>A hit of 100. No number means that it was blocked.</summary>
    [Theory]
    [InlineData("nothing special", 100f)]
    [InlineData("a weak spot doubles bullets", 200f, DamageType.Range, 2f)]
    [InlineData("and nothing else", 100f, DamageType.Melee, 2f)]
    [InlineData("a shield stops everything", null, DamageType.Ability, 0f)]
    [InlineData("defence takes a quarter off", 75f, DamageType.Range, 1f, 1.25f)]
    [InlineData("totems and props have none", 200f, DamageType.Range, 1f, 0f)]
    [InlineData("more than enough defence heals nobody", 0f, DamageType.Range, 1f, 2.5f)]
    [InlineData("a critical hit counts three times", 300f, DamageType.Range, 1f, 1f, 1f)]
    [InlineData("also on a weak spot", 600f, DamageType.Range, 2f, 1f, 1f)]
    public void HitTakes(string why, float? expected, DamageType type = DamageType.Range, float zone = 1, float defense = 1, float criticalChance = 0)
    {
        var target = new Target(new DamageZone { Multiplier = zone }, defense);
        // One object is both caster and receiver. The rows use only 0 and 1 as the critical
        // chance, so none of them is meant to turn on what the seeded source draws.
        var data = new DamageCalculator(new RandomSource(1)).Calc(new Hit(type, criticalChance), target, target, Vector3.Zero);
        // Defence counts as 2 minus its value, and not below zero: 1.25 leaves 0.75 of 100, 0
        // doubles the hit, and 2.5 gives 0 instead of -50. The critical factor 3 and the zone
        // multiply, so 100 * 3 * 2 makes 600.
        Assert.True(expected == (data.IsBlocked ? null : data.Damage), $"{why}: {data}");
        // The comparison with 200 binds first. A hit of exactly the target's 200 health is fatal,
        // and a blocked one, whose expected value is null, compares as false and so must not be
        // fatal.
        Assert.True(data.IsFatal == expected >= 200, $"{why}: {data}");
    }

    /// <summary>
    /// The action has to fit both the trigger and the outcome. The boss has 1000 health and a
    /// further phase, so even 9999 damage does not count as fatal for him, while the surveyor dies
    /// of it.
    /// </summary>
    [Theory]
    [InlineData("a hit", "dummy", 100, UnitActionTriggerTypes.Damage, UnitActionTypes.MiddleDamage, true)]
    [InlineData("a hit that does not kill", "surveyor", 1, UnitActionTriggerTypes.FatalDamage, UnitActionTypes.PowerFatalDamage, false)]
    [InlineData("the last hit", "surveyor", 9999, UnitActionTriggerTypes.FatalDamage, UnitActionTypes.PowerFatalDamage, true)]
    [InlineData("a boss goes into his next phase", "boss", 9999, UnitActionTriggerTypes.FatalDamage, UnitActionTypes.MiddleDamage, false)]
    public void HitThrows(string why, string unit, float damage, UnitActionTriggerTypes trigger, UnitActionTypes action, bool expected)
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var robot = battle.Spawn(unit, new(0, 0, 4));
        // The source carries a single trigger, so any action seen on the robot afterwards is
        // compared with that one or with None.
        var source = new DamageSourceDTO(damage, DamageType.Ability, [new() { TriggerType = trigger, ActionType = action }], 1);
        battle.Server.Run(() => battle.Services.Resolve<IDamageService>().TakeDamage(source, TestBattle.Hero(battle.Server), robot, Vector3.Zero));
        Assert.True(robot.CurrentUnitActionType == (expected ? action : UnitActionTypes.None), $"{why}: {robot.CurrentUnitActionType}");
    }

    [Fact]
    public void HitsArriveAsTheyWere()
    {
        using var battle = new TestBattle(dedicated: true);
        // The values differ from hit to hit, and the ids 1 and 300 also swap places, so mixed-up
        // members or a changed order would show in the comparison.
        DamageData[] hits =
        [
            new(1, 300, IsBlocked: false, IsCritical: false, IsFatal: false, 12.5f, DamageType.Melee, 1, 1),
            new(1, 300, IsBlocked: false, IsCritical: true, IsFatal: false, 40, DamageType.Range, 2, 0.7f),
            new(300, 1, IsBlocked: false, IsCritical: false, IsFatal: false, 7, DamageType.Special, 1, 0.5f),
        ];
        // IsBlocked and IsFatal are filled in as false here, which is why the hits above have them
        // false, too. The comparison therefore speaks for the other seven members.
        var arrived = new List<DamageData>();
        ((BattleState)battle.Join().State!).BattleContainer.Resolve<IDamageService>().Damaged += hit => arrived.Add(
            new(hit.CasterNetId, hit.ReceiverNetId, IsBlocked: false, hit.IsCritical, IsFatal: false, hit.Damage, hit.Type, hit.ZoneMultiplier, hit.DamageByDistanceMultiplier));
        // The cast is needed because RaiseOnClients is called on the class, not on the interface.
        // It sends the data without anybody being hurt.
        battle.Server.Run(() => Array.ForEach(hits, ((DamageService)battle.Services.Resolve<IDamageService>()).RaiseOnClients));
        battle.Run(0.2);
        Assert.Equal(hits, arrived);
    }

    /// <summary>The numbers, the sounds and the arrow towards the attacker depend on it, for joined players, too.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EachSideHearsOfAHitOnce(bool dedicated)
    {
        using var battle = new TestBattle(dedicated, UnitContent.All);
        var client = battle.Join();
        var robot = battle.Spawn("dummy", new(0, 0, 4));
        battle.Run(0.2);
        // ToArray makes the subscriptions happen now. Left lazy, Select would run only when the
        // lists are compared, after the hits have passed.
        var heard = new[] { battle.Services, ((BattleState)client.State!).BattleContainer }.Select(services =>
        {
            var told = new List<string>();
            var (damage, healing) = (services.Resolve<IDamageService>(), services.Resolve<IHealingService>());
            damage.Damaged += data => told.Add($"{data.CasterNetId} takes {data.Damage} from {data.ReceiverNetId}");
            damage.Died += data => told.Add($"{data.DiedId} falls");
            healing.Healed += data => told.Add($"{data.ReceiverId} gets {data.Heal}");
            return told;
        }).ToArray();

        battle.Server.Run(() =>
        {
            var services = battle.Services;
            // The robot is its own attacker and healer, so a single id is enough for all expected
            // lines.
            services.Resolve<IDamageService>().TakeDamage(new DamageSourceDTO(100, DamageType.Ability, 1), robot, robot, Vector3.Zero);
            services.Resolve<IHealingService>().Heal(new HealingSourceDto(50, HealingType.Ability), robot, robot);
            services.Resolve<IDamageService>().KillInstantly(robot, robot);
        });
        battle.Run(0.2);
        var id = robot.NetId;
        // The dummy has 1000 health: 1000 - 100 + 50 leaves 950, and the instant kill is reported
        // as damage of just that amount, followed by the death.
        string[] expected = [$"{id} takes 100 from {id}", $"{id} gets 50", $"{id} takes 950 from {id}", $"{id} falls"];
        Assert.All(heard, told => Assert.Equal(expected, told));
    }

    /// <summary>
    /// Damage is 100 at any distance and the distance multiplier stays 1, so only the type and the
    /// critical chance vary between rows.
    /// </summary>
    private sealed record Hit(DamageType Type, float CriticalDamageChance) : IDamageSource
    {
        public float BreakShieldChance => 0;
        public float CriticalDamageMultiplier => 3;
        public IReadOnlyList<UnitActionDamageTrigger> UnitActionDamageTriggers => [];

        public float GetDamage(float distance) => 100;

        public float GetDistanceMultiplier(float distance) => 1;
    }

    /// <summary>Hits itself. It has 200 health.</summary>
    private sealed class Target(DamageZone zone, float defense) : IDamageCaster, IDamageReceiver, IDamageReceiverState
    {
        /// <summary>
        /// The interface demands these events. Handlers are dropped, as nothing here announces a
        /// change of health.
        /// </summary>
        public event IReadOnlyHealth.Changed? HealthChanged { add { } remove { } }
        public event IReadOnlyHealth.Changed? MaxHealthChanged { add { } remove { } }

        public NetObject? Identity => null;
        public Vector3 Position => Vector3.Zero;
        public float AttackMultiplier => 1;
        public bool PiercingBullets => false;
        public bool IgnoreEnemyDamageZone => false;
        public IDamageReceiverState State => this;
        public bool DamageImmunity => false;
        public float BodyRadius => 0;
        public float Defense => defense;
        public bool IsInvincible => false;
        public float Health { get; set; } = 200;
        public float MaxHealth => 200;
        public bool IsDead => false;
        public bool IsHealthFull => true;

        /// <summary>
        /// Both overloads return the zone of the row, so neither the hit point nor the chance to
        /// break a shield has an influence.
        /// </summary>
        public DamageZone GetDamageZone(Vector3 hitPoint, float breakShieldChance) => zone;

        public DamageZone GetDamageZone(float zoneMultiplier) => zone;

        public void TryExecuteUnitAction(UnitActionTypes actionType, Vector3 casterPosition)
        {
        }

        public float GetDamageMultiplier(DamageType damageType) => 1;
    }
}
