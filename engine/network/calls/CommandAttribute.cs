namespace Engine;

/// <summary>
/// Marks a method that the owner of an object calls on his client and that runs on the server. It returns nothing,
/// and begins with <c>if (Relay(its arguments)) return;</c>, which is true for the caller and false on arrival.
/// </summary>
[AttributeUsage(AttributeTargets.Method, Inherited = false)]
public sealed class CommandAttribute : Attribute;
