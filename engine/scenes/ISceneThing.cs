namespace Engine;

/// <summary>
/// Something that can be destroyed while there are still references to it: scene objects, their components and others.
/// </summary>
public interface ISceneThing
{
    /// <summary>True after it has been removed. Better use <see cref="Existence.Exists"/>, which also handles null.</summary>
    bool IsGone { get; }
}
