namespace Vortane.Core.Features.BotProgression.Server;

/// <summary>Binds the services for the levels of robots.</summary>
public sealed class BotProgressionInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<PatternBlockApplier>().ToBoth().Single();
        container.Bind<BotProgressionService>().ToSelf().Single();
    }
}
