namespace Engine;

/// <summary>A component that determines the preferred size of its object; below 0 if it has none.</summary>
public interface IPreferredSize
{
    float PreferredWidth { get; }

    /// <summary>The preferred height for the object's current width.</summary>
    float PreferredHeight { get; }
}
