/*
 * Adds setters to the read-only view, hiding its getter-only properties with new ones.
 */
namespace Vortane.Core;

/// <summary>Written by the server.</summary>
public interface IEditableEnergyCapsuleState : IReadOnlyEnergyCapsuleState
{
    new float Energy { get; set; }

    new uint CollectorId { get; set; }
}
