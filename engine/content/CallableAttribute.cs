namespace Engine;

/// <summary>Lets content wire events to a method, or to a property by its setter; it reaches no others.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class CallableAttribute : Attribute;
