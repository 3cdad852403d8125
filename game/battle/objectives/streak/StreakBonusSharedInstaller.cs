/*
 * Binds the collection of bonuses in the battle, the authored mechanic settings and the core
 * object's template.
 */
namespace Vortane.Core.Battle;

public sealed class StreakBonusSharedInstaller : CustomScriptableInstaller
{
    [Authored] private StreakBonusCoreObject _coreTemplate = null!;
    [Authored] private StreakBonusMechanicSettings _mechanicSettings = null!;

    public override void InstallBindings()
    {
        Container.Bind<StreakBonusCollection>().ToBoth().Single();
        Container.Bind<StreakBonusMechanicSettings>().ToInstance(_mechanicSettings);
        // This is the template that StreakBonusFactory instantiates from, not a bonus in the
        // battle.
        Container.Bind<StreakBonusCoreObject>().ToInstance(_coreTemplate);
    }
}
