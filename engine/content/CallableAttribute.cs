namespace Engine;

/// <summary>
/// Allows content to connect events to this method, or to the property with this setter. Content can't call any others.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class CallableAttribute : Attribute;
