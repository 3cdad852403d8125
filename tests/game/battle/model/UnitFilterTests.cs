/*
 * Checks which targets a UnitFilterParams lets in, using a hero and a bare scene object that is no
 * unit. Check puts one filter to both and compares the answers with the expected ones, while
 * Everybody builds a wide filter that conditions can narrow. The last asserts wrap such a filter
 * in EffectTargetFilterData, which can also restrict and rank targets by type.
 */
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

        Check("nobody without a kind", false, false, new() { PlayerTypeSelector = everyPlayer });
        Check("heroes only", true, false, new() { UnitTypeSelector = UnitType.Player, PlayerTypeSelector = everyPlayer });
        Check("what is no unit counts as a bot", false, true, new() { UnitTypeSelector = UnitType.Bot });
        // The barrel passed with only bots selected and no PlayerTypeSelector. With players
        // selected too, that selector counts for it as well, and LocalPlayer alone shuts it out.
        Check("once players are let in, bots have to be one of others", true, false, new() { UnitTypeSelector = UnitType.Player | UnitType.Bot, PlayerTypeSelector = PlayerType.LocalPlayer });
        Check("only the fallen", false, false, Everybody(new UnitFilterPropertyParam { Property = UnitFilterPropertyParam.PropertyType.IsDead, Condition = UnitFilterPropertyParam.ConditionType.True }));
        Check("only those who stand", true, true, Everybody(new UnitFilterPropertyParam { Property = UnitFilterPropertyParam.PropertyType.IsDead, Condition = UnitFilterPropertyParam.ConditionType.False }));

        var units = new EffectTargetFilterData { FilterParams = Everybody(), OrderedAvailableTypes = [ImpactTargetType.Totem, ImpactTargetType.Unit] };
        // The index is the place in OrderedAvailableTypes: Unit comes second, so the hero gets 1.
        // The barrel fits neither type and gets -1.
        Assert.Equal((true, 1, false, -1), (units.IsMatching(hero), units.CalcOrderIndex(hero), units.IsMatching(thing), units.CalcOrderIndex(thing)));
        Assert.True(new EffectTargetFilterData { FilterParams = Everybody() }.IsMatching(thing));

        // The hero is asked about as a unit and as its SceneObject, and both answers have to
        // agree.
        void Check(string why, bool isHeroIn, bool isThingIn, UnitFilterParams filter) =>
            Assert.True((isHeroIn, isHeroIn, isThingIn) == (filter.IsMatching(hero), filter.IsMatching(hero.SceneObject), filter.IsMatching(thing)), why);

        static UnitFilterParams Everybody(params UnitFilterPropertyParam[] conditions) =>
            new() { UnitTypeSelector = UnitType.Player | UnitType.Bot, PlayerTypeSelector = everyPlayer, PropertiesSelector = conditions };
    }
}
