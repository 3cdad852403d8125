namespace Vortane.Core;

/// <summary>Something that drops energy when it is destroyed.</summary>
public interface IEnergyCapsuleSource
{
    Transform Transform { get; }

    /// <summary>Null if it drops nothing.</summary>
    EnergyCapsuleConfig? EnergyCapsuleForDeath { get; }
}
