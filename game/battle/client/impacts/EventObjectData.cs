namespace Vortane.Core.Battle.Client.Unit.Impact;

/// <summary>The object that appears: a part of the unit's view, or a new copy each time, which has to remove itself.</summary>
public sealed class EventObjectData
{
    [Authored] private SceneObject? _template;
    [Authored] private ObjectLink _container = new();
    [Authored] private ObjectLink _object = new();

    public enum ObjectType
    {
        Link = 0,
        Instantiate = 1,
    }

    [field: Authored] public ObjectType Type { get; init; }

    public SceneObject? InstantiatingTemplate => IsInstantiating ? _template : null;

    public bool IsInstantiating => Type == ObjectType.Instantiate;

    /// <summary>Empty for a copy that is placed in the world.</summary>
    public ObjectLink? InstantiationContainer => IsInstantiating ? _container : null;

    public ObjectLink? LinkedObject => IsInstantiating ? null : _object;
}
