namespace Corestone.Runtime;

/// <summary>A range that includes both ends. Nothing forces the lower end to be the lower one.</summary>
public interface IMinMax<T>
{
    T Min { get; }

    T Max { get; }

    T Middle { get; }

    /// <summary>How far the ends are apart.</summary>
    T Magnitude { get; }

    T Clamp(T value);

    bool Contains(T value);
}
