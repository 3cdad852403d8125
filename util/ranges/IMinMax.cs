namespace Corestone.Runtime;

/// <summary>A range that includes both ends. It is not checked that the minimum is below the maximum.</summary>
public interface IMinMax<T>
{
    T Min { get; }

    T Max { get; }

    T Middle { get; }

    /// <summary>The distance between the ends.</summary>
    T Magnitude { get; }

    T Clamp(T value);

    bool Contains(T value);
}
