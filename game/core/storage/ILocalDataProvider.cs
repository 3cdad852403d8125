namespace Vortane.Infrastructure;

/// <summary>
/// Keeps small records of this player on this machine, each under its key. A missing record is read as null, yet
/// <see cref="Contains"/> may be true for it then: check the value instead.
/// </summary>
public interface ILocalDataProvider
{
    bool Contains(string key);

    T? Get<T>(string key);

    void Set<T>(string key, T value);
}
