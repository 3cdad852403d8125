namespace Engine;

/// <summary>What can be destroyed: scene objects, their components, and whatever else ends before its references do.</summary>
public interface ISceneThing
{
    /// <summary>True once it has been removed. Ask <see cref="Existence.Exists"/>, which answers for null too.</summary>
    bool IsGone { get; }
}
