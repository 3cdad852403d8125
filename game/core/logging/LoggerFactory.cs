namespace Vortane.Infrastructure;

/// <summary>Makes loggers for classes that don't get one from the container.</summary>
public static class LoggerFactory
{
    public static ILogger CreateLogger() => new PlatformDebugLogger();

    public static ILogger CreateLogger(string sourceName) => new NamedLoggerDecorator(CreateLogger(), sourceName);

    public static ILogger<T> CreateLogger<T>() => new GenericLoggerDecorator<T>(CreateLogger());
}
