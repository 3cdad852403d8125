namespace Vortane.Infrastructure;

/// <summary>All configs of the game. They are there once the boot has awaited <see cref="InitializeAsync"/>.</summary>
public interface IConfigRepository
{
    /// <summary>Loads them all. Calling it again does no harm.</summary>
    Task InitializeAsync();

    /// <summary>True once all configs are there. Asking for them earlier fails.</summary>
    bool IsInitialized { get; }

    void Add(IConfig config);

    /// <summary>The configs of a class, of all that derive from it, or of an interface, by identifier and in their listed order.</summary>
    IReadOnlyDictionary<string, T> GetByType<T>() where T : IConfig;
}
