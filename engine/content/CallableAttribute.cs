namespace Engine;

/// <summary>Lets content wire events to a method, or to a property whose setter bears it; it reaches no others.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class CallableAttribute : Attribute;
