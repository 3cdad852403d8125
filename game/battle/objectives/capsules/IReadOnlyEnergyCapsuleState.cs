namespace Vortane.Core;

public interface IReadOnlyEnergyCapsuleState
{
    event Action? Collected;

    float Energy { get; }

    /// <summary>The collector's network identifier; 0 while it is not collected.</summary>
    uint CollectorId { get; }

    bool IsCollected { get; }
}
