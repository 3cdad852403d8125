/*
 * Takes the voice settings from the scene and hands them to CloudVoiceInstaller, which does the
 * binding.
 */
namespace Vortane.Infrastructure.Voice.Cloud;

public sealed class CloudVoiceSceneInstaller : SceneInstaller
{
    [Authored] private CloudVoiceLoginConfig _loginConfig = new();
    /// <summary>
    /// When off, the builder is passed as null and so is not bound.
    /// </summary>
    [Authored] private bool _useVoiceConfig;
    [Authored] private CloudVoiceConfigurationOptionsBuilder _configBuilder = new();

    public override void Install(Container container) =>
        new CloudVoiceInstaller(_loginConfig, _useVoiceConfig ? _configBuilder : null).Install(container);
}
