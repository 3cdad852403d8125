namespace Vortane.Core;

/// <summary>Leaves energy behind when it ends.</summary>
public interface IEnergyCapsuleSource
{
    Transform Transform { get; }

    /// <summary>None: it leaves nothing.</summary>
    EnergyCapsuleConfig? EnergyCapsuleForDeath { get; }
}
