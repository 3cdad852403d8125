/*
 * Adds the scene's gates, the wave process factory and the survival panel to the bindings of the
 * base installer.
 */
namespace Vortane.Core.Features.Mode.Survival;

/// <summary>Binds what the waves need from the scene.</summary>
public sealed class SurvivalModeInstaller : BattleModeInstaller<SurvivalModeGlobalConfig, SurvivalModeState>
{
    [Authored] private SurvivalWaveSpawnerCollection _enemySpawners = null!;

    public override void InstallBindings()
    {
        base.InstallBindings();
        Container.Bind<SurvivalWaveSpawnerCollection>().ToInstance(_enemySpawners);
        Container.Bind<SurvivalWaveProcessFactory>().ToSelf().Single();
        // The panel comes from the bound battle mediator, so resolving it needs that binding.
        Container.Bind<UISurvivalModePanel>().FromBinded((IUIBattleMediator battle) => battle.SurvivalModePanel).Single();
    }
}
