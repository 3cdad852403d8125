namespace Vortane.Infrastructure;

/// <summary>
/// Gives every class that asks for one a logger with the class's name, and a nameless one to those that ask for a plain
/// logger.
/// </summary>
public sealed class LoggingInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<ILogger>().ToMethod(_ => LoggerFactory.CreateLogger()).Single();
        container.Bind(typeof(ILogger<>)).To(typeof(OpenGenericLoggerFactoryDecorator<>)).Transient();
    }
}
