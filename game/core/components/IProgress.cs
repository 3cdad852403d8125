namespace Vortane.Core;

/// <summary>The progress of something, for the interface.</summary>
public interface IProgress
{
    event Action? Completed;

    /// <summary>Raised when it is back at its beginning.</summary>
    event Action? Restored;

    event Action? Changed;

    /// <summary>0 to 1.</summary>
    float Ratio { get; }

    bool IsIncreased { get; }
}
