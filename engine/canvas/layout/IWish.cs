namespace Engine;

/// <summary>Knows which size its object would like to have; below 0 it does not care.</summary>
public interface IWish
{
    float PreferredWidth { get; }

    /// <summary>For the width that the object has now.</summary>
    float PreferredHeight { get; }
}
