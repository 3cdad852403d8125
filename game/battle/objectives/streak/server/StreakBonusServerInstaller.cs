/*
 * Binds the streak bonus factory and mediator as single instances, next to the authored module
 * repository; the mediator can also be resolved as IDisposable.
 */
namespace Vortane.Core.Network.Server;

public sealed class StreakBonusServerInstaller : CustomScriptableInstaller
{
    [Authored] private ServerModuleTemplateRepository _moduleTemplateRepository = null!;

    public override void InstallBindings()
    {
        Container.Bind<ServerModuleTemplateRepository>().ToInstance(_moduleTemplateRepository);
        Container.Bind<StreakBonusFactory>().ToSelf().Single();
        Container.Bind<StreakBonusMediator>().ToSelf().And<IDisposable>().Single();
    }
}
