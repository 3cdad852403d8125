/*
 * Binds the authored roster under its interfaces, through which the handler factory asks for it.
 */
namespace Vortane.Core.Battle.Client.Activity;

public sealed class ClientActivityInstaller : CustomScriptableInstaller
{
    [Authored] private ActivityRelatedViewConfigRoster _relatedViewConfigRoster = null!;

    public override void InstallBindings() => Container.Bind<ActivityRelatedViewConfigRoster>().ToInterfaces().ToInstance(_relatedViewConfigRoster);
}
