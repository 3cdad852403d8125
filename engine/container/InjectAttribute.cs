namespace Engine;

/// <summary>
/// Marks a method, of any name, whose parameters the container provides. Those of the base class are called first. A
/// nullable parameter is optional.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class InjectAttribute : Attribute;
