/*
 * Registers the two given settings objects and then runs the installers of the other
 * infrastructure parts, so that one Install call fills the container.
 */
namespace Vortane.Infrastructure;

/// <summary>Binds settings, configuration, objects, scenes, web, vibration and the online services.</summary>
public sealed class InfrastructureInstaller(Preferences preferences, RemoteTimeConfig remoteTimeConfig) : IInstaller
{
    private readonly Preferences _preferences = preferences;

    public void Install(Container container)
    {
        // Bound as an instance, so whoever resolves it shares this object, including a NetworkMode
        // that is set later.
        container.Bind<Preferences>().ToInstance(_preferences);
        container.Bind<RemoteTimeConfig>().ToInstance(remoteTimeConfig);
        container.Install<DefinitionsInstaller>();
        container.Install<ObjectFactoryInstaller>();
        container.Install<ScenesInstaller>();
        container.Install<HttpInstaller>();
        container.Install<VibrationInstaller>();
        container.Install<ServicesInstaller>();
    }
}
