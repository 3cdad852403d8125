namespace Engine;

/// <summary>
/// Binds local replacements for all online services, each with its interface and its own type. Players, their data and
/// their items are stored in the profile's file. Advertisements are not included: the game binds an
/// <see cref="IAdNetwork"/> itself, such as <see cref="NoAds"/>.
/// </summary>
/// <param name="events">Called with each event of the game, as a line of JSON.</param>
public sealed class LocalServices(ProfileFile file, Action<string>? events = null) : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<ProfileFile>().ToInstance(file);
        container.Bind<ServiceLine>().ToSelf().Single();
        container.Bind<LocalCore>().ToBoth().Single();
        container.Bind<LocalAccounts>().ToBoth().Single();
        container.Bind<LocalPlatformAccount>().ToBoth().Single();
        container.Bind<LocalData>().ToBoth().Single();
        container.Bind<LocalInventory>().ToBoth().Single();
        container.Bind<LocalMatchmaker>().ToBoth().Single();
        container.Bind<SilentVoice>().ToBoth().Single();
        container.Bind<NoAdConsent>().ToBoth().Single();
        var clock = container.Resolve<World>().Clock;
        container.Bind<Func<string, ITelemetry>>().ToInstance(service => new LocalTelemetry(service, clock, events));
    }
}
