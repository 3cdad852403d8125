namespace Engine;

/// <summary>If it is bound in a container, this is the parent of copies that the container makes without another one.</summary>
public sealed record DefaultParent(Transform Transform);
