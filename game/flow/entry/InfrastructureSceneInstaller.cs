/*
 * Hands the two assets assigned in the scene to InfrastructureInstaller, which does the actual
 * binding.
 */
namespace Vortane.Infrastructure;

public sealed class InfrastructureSceneInstaller : SceneInstaller
{
    [Authored] private Preferences _preferences = null!;
    [Authored] private RemoteTimeConfig _remoteTimeConfig = null!;

    public override void Install(Container container) => container.Install(new InfrastructureInstaller(_preferences, _remoteTimeConfig));
}
