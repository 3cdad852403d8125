/*
 * Binds the view settings, the view templates and the factory of core objects. The factory also
 * needs the core template, which StreakBonusSharedInstaller binds, so both installers are needed.
 */
namespace Vortane.Core.Network.Client;

public sealed class StreakBonusClientInstaller : CustomScriptableInstaller
{
    [Authored] private StreakBonusViewSettings _viewSettings = null!;
    [Authored] private ClientModuleTemplateRepository _moduleTemplateRepository = null!;

    public override void InstallBindings()
    {
        Container.Bind<StreakBonusViewSettings>().ToInstance(_viewSettings);
        Container.Bind<ClientModuleTemplateRepository>().ToInstance(_moduleTemplateRepository);
        Container.Bind<StreakBonusFactory>().ToSelf().Single();
    }
}
