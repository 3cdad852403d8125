namespace Vortane.Core.Battle.Shared.Capturing;

/// <summary>The part of a trap that can be hit.</summary>
public interface ITrapPhysics
{
    Collider Collider { get; }

    float BodyRadius { get; }

    /// <summary>Where to aim.</summary>
    Vector3 FocusPoint { get; }
}
