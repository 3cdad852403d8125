namespace Vortane.Core;

public interface IReadOnlyEnergyCapsuleState
{
    event Action? Collected;

    float Energy { get; }

    /// <summary>The unit's network identifier; 0 while nobody has collected it.</summary>
    uint CollectorId { get; }

    bool IsCollected { get; }
}
