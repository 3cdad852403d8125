namespace Vortane.Core.Battle.Shared;

/// <summary>What of a totem can be hit.</summary>
public interface ITotemPhysics
{
    Collider Collider { get; }

    float BodyRadius { get; }

    /// <summary>Where to aim.</summary>
    Vector3 FocusPoint { get; }
}
