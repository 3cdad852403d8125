namespace Engine;

/// <summary>
/// Marks a method through which the container hands an object what it needs, whatever its name. Those of the base
/// class run first. A nullable parameter may stay without a service.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class InjectAttribute : Attribute;
