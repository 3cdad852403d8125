namespace Vortane.Infrastructure;

/// <summary>The configs of one type, in the order in which they are listed. Ask for it only after the boot has loaded them.</summary>
public interface IConfigCollection<TConfig> : IReadOnlyCollection<TConfig> where TConfig : IConfig
{
    TConfig this[string id] { get; }

    bool Contains(string id);

    bool TryGet(string id, [MaybeNullWhen(false)] out TConfig config);
}
