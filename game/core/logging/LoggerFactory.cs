namespace Vortane.Infrastructure;

/// <summary>Makes loggers for whoever is not given one by the container.</summary>
public static class LoggerFactory
{
    public static ILogger CreateLogger() => new PlatformDebugLogger();

    public static ILogger CreateLogger(string sourceName) => new NamedLoggerDecorator(CreateLogger(), sourceName);

    public static ILogger<T> CreateLogger<T>() => new GenericLoggerDecorator<T>(CreateLogger());
}
