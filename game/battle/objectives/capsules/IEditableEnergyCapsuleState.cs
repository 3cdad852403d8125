namespace Vortane.Core;

/// <summary>Written by the server.</summary>
public interface IEditableEnergyCapsuleState
{
    float Energy { get; set; }

    /// <summary>The unit's network identifier; 0 while nobody has collected it.</summary>
    uint CollectorId { get; set; }
}
