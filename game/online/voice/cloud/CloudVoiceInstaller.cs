namespace Vortane.Infrastructure.Voice.Cloud;

/// <summary>Binds the voice chat: a silent one, as long as no hosted service is used.</summary>
/// <param name="loginConfig">For the hosted service.</param>
/// <param name="voiceConfig">Settings of the hosted service; it has a default for each.</param>
public sealed class CloudVoiceInstaller(CloudVoiceLoginConfig loginConfig, CloudVoiceConfigurationOptionsBuilder? voiceConfig = null) : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<CloudVoiceLoginConfig>().ToInstance(loginConfig);
        if (voiceConfig is not null)
            container.Bind<CloudVoiceConfigurationOptionsBuilder>().ToInstance(voiceConfig);
        container.Bind<AndroidPermissionsRequester>().ToBoth().Single();
        container.Bind<IVoiceService>().To<StubVoiceService>().Single();
    }
}
