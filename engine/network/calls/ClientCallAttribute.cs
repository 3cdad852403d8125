namespace Engine;

/// <summary>
/// Marks a method that the server calls and all clients execute, in order with the changes of state before and after
/// it. A host executes it, too, one tick later. Clients that join later miss it, unless
/// <see cref="NetComponent.WhenClientJoins"/> repeats it. It is written like a <see cref="CommandAttribute">command</see>.
/// </summary>
[AttributeUsage(AttributeTargets.Method, Inherited = false)]
public sealed class ClientCallAttribute : Attribute
{
    /// <summary>Whether the client that owns the object doesn't get the call.</summary>
    public bool ExceptOwner { get; init; }
}
