namespace Vortane.Infrastructure;

/// <summary>Gives every class that asks for one a logger of its own, and one without a name to whoever needs no more.</summary>
public sealed class LoggingInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<ILogger>().ToMethod(_ => LoggerFactory.CreateLogger()).Single();
        container.Bind(typeof(ILogger<>)).To(typeof(OpenGenericLoggerFactoryDecorator<>)).Transient();
    }
}
