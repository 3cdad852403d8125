/*
 * Checks which units and scene objects the battle filters let in. WhoIsLetIn runs a hosted game
 * and puts one hero and one barrel without a unit through selectors of unit type, player type and
 * properties. WhatCanBeAsked puts a hero and a spawned robot through the single-condition filters.
 * Both use a local Check that compares the expected answers with the real ones as a tuple, so one
 * call states the result for both subjects.
 */
using Corestone.Runtime.ObjectFilter;
using static Vortane.Core.Battle.Shared.UnitFilterParams;

namespace Vortane.Tests.Battle;

public sealed class UnitFilterTests
{
    [Fact]
    public void WhoIsLetIn()
    {
        using var game = TestGame.InMenu();
        game.Host();
        game.RunUntil(() => game.IsPlaying);
        var hero = TestBattle.Hero(game);
        var thing = new SceneObject(game.World, "barrel");
        const PlayerType everyPlayer = PlayerType.LocalPlayer | PlayerType.NonLocalPlayer;

        // The unit type selector is left empty here, and allowing both player types does not make
        // up for that.
        Check("nobody without a kind", false, false, new() { PlayerTypeSelector = everyPlayer });
        Check("heroes only", true, false, new() { UnitTypeSelector = UnitType.Player, PlayerTypeSelector = everyPlayer });
        Check("what is no unit counts as a bot", false, true, new() { UnitTypeSelector = UnitType.Bot });
        // The barrel passes as a bot in Everybody, which has both player type bits, but fails
        // here, where NonLocalPlayer is missing. Adding Player to the unit types thus makes the
        // player type count for bots too.
        Check("once players are let in, bots have to be one of others", true, false, new() { UnitTypeSelector = UnitType.Player | UnitType.Bot, PlayerTypeSelector = PlayerType.LocalPlayer });
        Check("only the fallen", false, false, Everybody(new UnitFilterPropertyParam { Property = UnitFilterPropertyParam.PropertyType.IsDead, Condition = UnitFilterPropertyParam.ConditionType.True }));
        // The barrel has no health, yet it meets "IsDead is false" and fails "IsDead is true"
        // above.
        Check("only those who stand", true, true, Everybody(new UnitFilterPropertyParam { Property = UnitFilterPropertyParam.PropertyType.IsDead, Condition = UnitFilterPropertyParam.ConditionType.False }));

        // The order index is the place in OrderedAvailableTypes: Unit stands second, so the hero
        // gets 1. The barrel is neither type, so it gets -1 and does not match, although
        // FilterParams alone would let it in.
        var units = new EffectTargetFilterData { FilterParams = Everybody(), OrderedAvailableTypes = [ImpactTargetType.Totem, ImpactTargetType.Unit] };
        Assert.Equal((true, 1, false, -1), (units.IsMatching(hero), units.CalcOrderIndex(hero), units.IsMatching(thing), units.CalcOrderIndex(thing)));
        Assert.True(new EffectTargetFilterData { FilterParams = Everybody() }.IsMatching(thing));

        // The hero is asked twice, as a unit and as its scene object, because both overloads must
        // agree.
        void Check(string why, bool isHeroIn, bool isThingIn, UnitFilterParams filter) =>
            Assert.True((isHeroIn, isHeroIn, isThingIn) == (filter.IsMatching(hero), filter.IsMatching(hero.SceneObject), filter.IsMatching(thing)), why);

        static UnitFilterParams Everybody(params UnitFilterPropertyParam[] conditions) =>
            new() { UnitTypeSelector = UnitType.Player | UnitType.Bot, PlayerTypeSelector = everyPlayer, PropertiesSelector = conditions };
    }

    /// <summary>
    /// All conditions that content can use for a unit: first for the local player's hero, then for a robot that is hurt
    /// and trapped.
    /// </summary>
    [Fact]
    public void WhatCanBeAsked()
    {
        using var battle = new TestBattle();
        var hero = TestBattle.Hero(battle.Server);
        var robot = battle.Spawn("picker", new(0, 0, 6));
        battle.Server.Run(() =>
        {
            // One point less than full is enough to fail the EqualsMax comparison for health
            // below.
            robot.UnitNetworkState.Health -= 1;
            robot.UnitNetworkState.IsCaptured = true;
            robot.UnitNetworkState.IsCaptured = true;
        });

        Check(true, false, new UnitTypeFilter { Type = BattleUnitType.Player });
        Check(true, false, new UnitLocalPlayerFilter { IsLocalPlayer = true });
        Check(false, true, new UnitIsCapturedFilter { IsCaptured = true });
        Check(false, true, new UnitBotTypeFilter { Type = BattleBotType.Melee });
        // The config is a new object with nothing but an id, so the match cannot depend on the
        // robot holding the same instance. A filter without configs, as in the next check, lets
        // nobody in.
        Check(false, true, new UnitConfigFilter { Configs = [new UnitConfig { Id = "picker" }] });
        Check(false, false, new UnitConfigFilter());
        Check(true, true, new UnitActionTypeFilter { Type = UnitActionTypes.None });
        Check(true, false, new UnitHealthFilter { Filter = Full() });
        Check(true, true, new UnitStaminaFilter { Filter = Full() });
        Check(false, true, new UnitEnergyFilter { Filter = Full() });

        void Check(bool isHeroIn, bool isRobotIn, IFilter<UnitNetwork> filter) =>
            Assert.True((isHeroIn, isRobotIn) == (filter.IsMatching(hero), filter.IsMatching(robot)), filter.GetType().Name);

        // Compares a value with the unit's own maximum, so the same filter fits units with
        // different limits.
        static FloatNumericFilter Full() =>
            new() { FType = FilterType.DynamicMinMaxComparison, MinMaxComparisonType = DynamicMinMaxComparisonType.EqualsMax };
    }
}
