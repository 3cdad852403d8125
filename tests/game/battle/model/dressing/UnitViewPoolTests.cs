/*
 * Checks that the provider counts, for each view, the most figures a single wave can need, so that
 * a pool of that size suffices.
 */
namespace Vortane.Tests;

public sealed class UnitViewPoolTests
{
    [Fact]
    public void HoldAsManyFiguresAsTheFullestWaveShows()
    {
        var (robot, other) = (Unit(), Unit());
        var mode = new SurvivalModeConfig { Waves = [Wave((robot, 3), (other, 1)), Wave((robot, 2), (robot, 3)), Wave((robot, 1))] };
        // Subwaves of a wave add up, waves don't: robot needs 3, then 2 + 3 = 5, then 1, so 5;
        // other needs 1.
        Assert.Equal(new Dictionary<BattleUnitView, int> { [robot.View] = 5, [other.View] = 1 }, new SurvivalUnitViewTemplatesCountProvider(mode).TemplatesCount);

        static UnitConfig Unit() => new() { View = SceneObject.Template("figure").Add<BattleUnitView>() };

        // Each group is a subwave of its own.
        static SurvivalWaveConfig Wave(params (UnitConfig Unit, int Count)[] groups) => new()
        {
            Subwaves = [.. groups.Select(group => new SurvivalSubwaveConfig { SpawnableGroups = [new() { Spawnable = group.Unit, Count = group.Count }] })],
        };
    }
}
