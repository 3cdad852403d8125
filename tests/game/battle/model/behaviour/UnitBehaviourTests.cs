/*
 * Checks the rules by which a unit's BehaviourState changes, and what hangs on them: melee blows,
 * stuns, death and rising again. States are set on the server, directly or through Health, where 0
 * means Dead and a later gain lets the unit rise. Tests with a dedicated server then let time pass
 * and compare the client's copy with the server's.
 */
namespace Vortane.Tests;

public sealed class UnitBehaviourTests
{
    /// <summary>
    /// A stun breaks off a melee attack, but an attack can't break off a stun, and a reload can't
    /// break off an attack. Setting None ends a stun but doesn't raise the dead, for whom only
    /// Health does that.
    /// </summary>
    [Theory]
    [InlineData(BehaviourState.None, BehaviourState.MeleeAttack, true)]
    [InlineData(BehaviourState.Stun, BehaviourState.MeleeAttack, false)]
    [InlineData(BehaviourState.MeleeAttack, BehaviourState.Stun, true)]
    [InlineData(BehaviourState.MeleeAttack, BehaviourState.Reload, false)]
    [InlineData(BehaviourState.Stun, BehaviourState.None, true)]
    [InlineData(BehaviourState.Dead, BehaviourState.None, false)]
    [InlineData(BehaviourState.Dead, BehaviourState.Stun, false)]
    [InlineData(BehaviourState.Dead, BehaviourState.Dead, true)]
    public void StateFollowsState(BehaviourState from, BehaviourState to, bool isAllowed)
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var state = battle.Spawn("soldier", new(0, 0, 4)).UnitNetworkState;
        battle.Server.Run(() =>
        {
            // One round in the magazine, so that a full one isn't what refuses the reload.
            state.PatronsCount = 1;
            if (from == BehaviourState.Dead)
                state.Health = 0;
            else
                state.BehaviourState = from;
            Assert.Equal(from, state.BehaviourState);
            state.BehaviourState = to;
        });
        // A refused change throws nothing and leaves the old state in place.
        Assert.Equal(isAllowed ? to : from, state.BehaviourState);
    }

    /// <summary>The hit lands 0.3 s after the start of a swing, which takes a second.</summary>
    [Theory]
    [InlineData("in reach", 1.5f, 0, true)]
    [InlineData("out of reach", 6, 0, false)]
    [InlineData("behind his back", 1.5f, 180, false)]
    [InlineData("stunned meanwhile", 1.5f, 0, false)]
    [InlineData("a friend", 1.5f, 0, false)]
    public void BlowLands(string what, float distance, float yaw, bool hits)
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var brawler = battle.Spawn("brawler", new(-4, 0, 4));
        var victim = battle.Spawn("dummy", new(-4, 0, 4 + distance), what == "a friend" ? BattleUnitType.Bot : BattleUnitType.Player);
        // The victim stands along +z, so yaw 0 faces him and 180 turns away. The brawler gets 0.2
        // s to turn before he strikes.
        battle.Server.Run(() => brawler.UnitNetworkInput.YRotation = yaw);
        battle.Run(0.2);
        battle.Server.Run(brawler.UnitNetworkInput.ExecuteMeleeAttack);
        // Counted from the start of the swing, the checks come at 0.2 s, before the hit; at 0.4,
        // when 50 of 1000 health are gone; at 0.9, still in the swing; and at 1.2, after it. The
        // stun comes at 0.2, so the blow never lands, and it outlasts the swing.
        battle.Run(0.2);
        Assert.True(victim.UnitNetworkState.IsHealthFull);
        if (what == "stunned meanwhile")
            battle.Server.Run(() => brawler.UnitNetworkState.BehaviourState = BehaviourState.Stun);
        battle.Run(0.2);
        Assert.Equal(hits ? 950 : 1000, victim.UnitNetworkState.Health);
        battle.Run(0.5);
        Assert.Equal(what == "stunned meanwhile" ? BehaviourState.Stun : BehaviourState.MeleeAttack, brawler.CurrentBehaviourState);
        battle.Run(0.3);
        Assert.Equal(what == "stunned meanwhile" ? BehaviourState.Stun : BehaviourState.None, brawler.CurrentBehaviourState);
    }

    /// <summary>Both messages arrive together on a client.</summary>
    [Fact]
    public void WhoIsStunnedAsHeRisesIsStunnedEverywhere()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        var hero = battle.Spawn("dummy", new(0, 0, 4), BattleUnitType.Player);
        battle.RunUntil(() => TestBattle.On(client, hero) is { UnitNetworkState.IsInitialized: true });
        battle.Server.Run(() => hero.UnitNetworkState.Health = 0);
        battle.Run(0.3);
        Assert.Equal(BehaviourState.Dead, TestBattle.On(client, hero)!.CurrentBehaviourState);
        battle.Server.Run(() =>
        {
            // Health has to come first, since a dead unit refuses a stun. Both are set in one
            // server action so that they travel together; a client that took the stun before the
            // health would lose it.
            hero.UnitNetworkState.Health = 100;
            hero.UnitNetworkState.BehaviourState = BehaviourState.Stun;
        });
        battle.Run(0.3);
        Assert.Equal(BehaviourState.Stun, TestBattle.On(client, hero)!.CurrentBehaviourState);
    }

    /// <summary>
    /// Only the server's copy is changed, so the checks on hero show what has reached the client:
    /// movement and capsule collecting go off with death and come back with life, the reanimation
    /// mechanic the other way round.
    /// </summary>
    [Fact]
    public void WhoIsHealedRises()
    {
        using var battle = new TestBattle(dedicated: true);
        var client = battle.Join();
        var hero = TestBattle.Hero(client);
        var onServer = TestBattle.On(battle.Server, hero)!;
        battle.Server.Run(() => onServer.UnitNetworkState.Health = 0);
        battle.Run(0.2);
        Assert.All([hero, onServer], unit =>
        {
            Assert.Equal(BehaviourState.Dead, unit.CurrentBehaviourState);
            Assert.Equal(1, unit.UnitNetworkState.DeathsCounter);
            Assert.False(unit.CanMove);
            Assert.False(unit.UnitCollectEnergyCapsule.IsEnabled);
            Assert.True(unit.ReanimationMechanic.IsEnabled);
        });

        battle.Server.Run(() => battle.Services.Resolve<IReanimationService>().Reanimate(onServer));
        battle.Run(0.2);
        // From then on it recovers by itself.
        var part = battle.Services.Resolve<ReanimationSettings>().ReanimatedHealthRatio;
        // The margin of 0.01 leaves room for what was regained during the 0.2 s.
        Assert.InRange(onServer.UnitNetworkState.Health / onServer.UnitNetworkState.MaxHealth, part, part + 0.01f);
        Assert.All([hero, onServer], unit =>
        {
            Assert.Equal(BehaviourState.None, unit.CurrentBehaviourState);
            Assert.True(unit.CanMove);
            Assert.True(unit.UnitCollectEnergyCapsule.IsEnabled);
            Assert.False(unit.ReanimationMechanic.IsEnabled);
            Assert.True(unit.Body!.SceneObject.ActiveInScene);
        });
    }

    [Fact]
    public void WhoIsHealedOnHisWayUpNeedsHelpTheNextTime()
    {
        using var battle = new TestBattle();
        var hero = TestBattle.Hero(battle.Server);
        battle.Server.Run(() =>
        {
            hero.UnitNetworkState.Health = 0;
            battle.Services.Resolve<IReanimationService>().SelfReanimateAllPlayers();
            Assert.True(hero.ReanimationMechanic.IsActive);
            // Healing has to cancel the reanimation under way. If it stayed active, the next death
            // would be undone without help. All of it happens in one server action, so no tick
            // comes between to clear it.
            hero.UnitNetworkState.Health = 50;
            hero.UnitNetworkState.Health = 0;
            Assert.False(hero.ReanimationMechanic.IsActive);
        });
    }
}
