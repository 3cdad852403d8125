namespace Engine;

/// <summary>
/// Data from the content folder. There is one object per asset, whichever way it is reached; several worlds
/// may share it, so nothing writes to it once it is loaded.
/// </summary>
public abstract class Asset
{
    /// <summary>The file's name without its ending.</summary>
    public string Name { get; internal set; } = "";

    /// <summary>The path below the content folder without its ending; empty for what code has made.</summary>
    public string Address { get; internal set; } = "";

    public override string ToString() => Address.Length > 0 ? Address : $"{GetType().Name} {Name}";
}
