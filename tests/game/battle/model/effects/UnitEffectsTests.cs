/*
 * Checks how effects on a unit replace one another or stay side by side, on the server and on its
 * clients. The test records add and remove events through Listen, changes effects inside
 * Server.Run, lets the network run, then compares the records and the resulting values. A second
 * client joins only after the changes, so it has to learn them from the state it is sent.
 */
namespace Vortane.Tests;

public sealed class UnitEffectsTests
{
    /// <summary>Two effects of one kind never add up, on any side, and players who join later are told of the current ones.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EffectsReplaceEachOther(bool dedicated)
    {
        using var battle = new TestBattle(dedicated, UnitContent.All);
        var client = battle.Join();
        var unit = battle.Spawn("dummy", new(0, 0, 4));
        battle.RunUntil(() => TestBattle.On(client, unit) is { UnitNetworkState.IsInitialized: true });
        // ToArray subscribes both listeners now. A lazy Select would call Listen only when the
        // assertion enumerates it, after the events have passed.
        var heard = new[] { unit, TestBattle.On(client, unit)! }.Select(Listen).ToArray();
        var effects = battle.Services.Resolve<IConfigCollection<UnitEffectConfig>>();
        battle.Server.Run(() =>
        {
            var factory = battle.Services.Resolve<UnitEffectStateFactory>();
            unit.ServerAddUnitEffect(factory.Create(effects["slow"], unit.Identity));
            // Slow on slow raises no event, while fast on slow gives "-slow" and then "+fast".
            // Pierce is of another kind and stays beside them. The last fast only moves the end
            // time, so States[0].EndTime is 88 below.
            unit.ServerAddUnitEffect(new UnitEffectState { Config = effects["slow"], EndTime = 77 });
            unit.ServerAddUnitEffect(factory.Create(effects["fast"], unit.Identity));
            unit.ServerAddUnitEffect(factory.Create(effects["pierce"], unit.Identity));
            unit.ServerAddUnitEffect(new UnitEffectState { Config = effects["fast"], EndTime = 88 });
        });
        battle.Run(0.2);
        Assert.All(heard, list => Assert.Equal(["+slow", "-slow", "+fast", "+pierce"], list));

        var late = TestBattle.On(battle.Join(), unit)!;
        Assert.All([unit, TestBattle.On(client, unit)!, late], side =>
        {
            Assert.Equal(2, side.UnitNetworkEffects.Params.MoveSpeedMultiplier);
            Assert.True(side.PiercingBullets);
            Assert.Equal(88, side.UnitNetworkEffects.States[0].EndTime);
        });

        battle.Server.Run(unit.UnitNetworkEffects.ServerRemoveAll);
        battle.Run(0.2);
        Assert.All([unit, TestBattle.On(client, unit)!, late], side => Assert.Equal(1, side.UnitNetworkEffects.Params.MoveSpeedMultiplier));
    }

    private static List<string> Listen(UnitNetwork unit)
    {
        var heard = new List<string>();
        unit.UnitNetworkEffects.OnAdd += state => heard.Add($"+{state.Config!.Id}");
        unit.UnitNetworkEffects.OnRemove += state => heard.Add($"-{state.Config!.Id}");
        return heard;
    }
}
