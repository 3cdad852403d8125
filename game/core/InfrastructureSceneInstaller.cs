/*
 * Hands the preferences set in the scene to InfrastructureInstaller, which does the actual
 * binding.
 */
using Vortane.Core;

namespace Vortane.Infrastructure;

public sealed class InfrastructureSceneInstaller : SceneInstaller
{
    [Authored] private Preferences _preferences = null!;

    public override void Install(Container container) => container.Install(new InfrastructureInstaller(_preferences));
}
