namespace Engine;

/// <summary>
/// Marks a method that the client owning the object calls and the server executes. It returns nothing and begins with
/// <c>if (Relay(its arguments)) return;</c>, which is true for the caller and false on the server.
/// </summary>
[AttributeUsage(AttributeTargets.Method, Inherited = false)]
public sealed class CommandAttribute : Attribute;
