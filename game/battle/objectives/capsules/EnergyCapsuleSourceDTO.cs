namespace Vortane.Core;

/// <summary>Lets code drop energy at any place, without a real source.</summary>
public readonly record struct EnergyCapsuleSourceDTO(Transform Transform, NetObject Identity, EnergyCapsuleConfig? EnergyCapsuleForDeath) : IEnergyCapsuleSource;
