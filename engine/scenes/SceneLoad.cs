namespace Engine;

public enum SceneLoad
{
    /// <summary>Removes all other scenes first, except for objects that are kept through loads.</summary>
    Single,

    /// <summary>Keeps the scenes that are loaded.</summary>
    Additive,
}
