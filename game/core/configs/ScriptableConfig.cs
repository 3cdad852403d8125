namespace Vortane.Infrastructure;

/// <summary>The base of the game's configuration assets.</summary>
public abstract class ScriptableConfig : Asset, IConfig
{
    [Authored] private string _id = null!;

    /// <summary>Case-sensitive; unique among all configs of each type that it is looked up by.</summary>
    public string Id
    {
        get => _id;
        set => _id = value;
    }
}
