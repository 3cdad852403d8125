namespace Vortane.Core;

/// <summary>Lets a mere place leave energy behind.</summary>
public readonly record struct EnergyCapsuleSourceDTO(Transform Transform, NetObject Identity, EnergyCapsuleConfig? EnergyCapsuleForDeath) : IEnergyCapsuleSource;
