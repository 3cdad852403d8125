namespace Engine;

/// <summary>Tells the preferred size of its object; below 0 it has none.</summary>
public interface IWish
{
    float PreferredWidth { get; }

    /// <summary>For the width that the object has now.</summary>
    float PreferredHeight { get; }
}
