namespace Vortane.Infrastructure;

/// <summary>
/// Keeps small records of this player on this machine, each under its key. What is not stored reads as nothing,
/// and may then still count as contained: ask what you get, not <see cref="Contains"/>.
/// </summary>
public interface ILocalDataProvider
{
    bool Contains(string key);

    T? Get<T>(string key);

    void Set<T>(string key, T value);
}
