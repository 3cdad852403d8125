namespace Engine;

/// <summary>Bound in a container, it takes the copies that the container makes without a parent.</summary>
public sealed record DefaultParent(Transform Transform);
