namespace Engine;

/// <summary>Asks for the service that was bound with this identifier.</summary>
[AttributeUsage(AttributeTargets.Parameter)]
public sealed class IdAttribute(object id) : Attribute
{
    public object Id { get; } = id;
}
