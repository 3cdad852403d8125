namespace Vortane.Core.Features.Mode.Survival.Client;

/// <summary>The largest number of views of each kind that a wave shows at once. Bosses come alone and are not counted.</summary>
public sealed class SurvivalUnitViewTemplatesCountProvider
{
    public SurvivalUnitViewTemplatesCountProvider(SurvivalModeConfig survivalModeConfig)
    {
        var most = new Dictionary<BattleUnitView, int>();
        foreach (var wave in survivalModeConfig.Waves)
        {
            var figures = wave.Subwaves.SelectMany(subwave => subwave.SpawnableGroups).Where(group => group.Count > 0 && group.Spawnable.View.Exists());
            foreach (var kind in figures.GroupBy(group => group.Spawnable.View, group => group.Count))
                most[kind.Key] = Math.Max(most.GetValueOrDefault(kind.Key), kind.Sum());
        }

        TemplatesCount = most;
    }

    public IReadOnlyDictionary<BattleUnitView, int> TemplatesCount { get; }
}
