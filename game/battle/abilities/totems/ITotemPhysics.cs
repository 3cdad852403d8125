namespace Vortane.Core.Battle.Shared;

/// <summary>The part of a totem that can be hit.</summary>
public interface ITotemPhysics
{
    Collider Collider { get; }

    float BodyRadius { get; }

    /// <summary>Where to aim.</summary>
    Vector3 FocusPoint { get; }
}
