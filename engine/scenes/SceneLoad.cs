namespace Engine;

public enum SceneLoad
{
    /// <summary>Everything that stands is removed first, except what is kept through loads.</summary>
    Single,

    /// <summary>The scene comes beside those that are loaded.</summary>
    Additive,
}
