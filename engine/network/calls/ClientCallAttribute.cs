namespace Engine;

/// <summary>
/// Marks a method that the server calls and that runs on every client, in order with the state written before and
/// after. A host runs it too, a tick later. It is written like a <see cref="CommandAttribute">command</see>.
/// </summary>
[AttributeUsage(AttributeTargets.Method, Inherited = false)]
public sealed class ClientCallAttribute : Attribute
{
    /// <summary>Leaves out the client that owns the object.</summary>
    public bool ExceptOwner { get; init; }
}
