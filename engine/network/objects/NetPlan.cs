/*
 * Finds by reflection which synced fields and marked calls a component type has, and ties the
 * fields of each component to their bits in a change mask. Of returns the cached plan of a type;
 * to build one, the constructor first gets the plan of the base class and copies its lists.
 * BindVariables and BindCollections then work on single components, while the Call overloads
 * search by name or by network identifier. Nothing here changes the lists after construction, so
 * components of one type share a plan.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine.Network;

/// <summary>The synced fields and the calls of a component type, those of its base classes first.</summary>
internal sealed class NetPlan
{
    /// <summary>A mask with 64 bits says which fields have changed.</summary>
    public const int Most = 64;

    /// <summary>
    /// DeclaredOnly is needed because inherited members come from the plan of the base class;
    /// without it, many would be listed twice.
    /// </summary>
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, NetPlan> Plans = new();

    private readonly List<FieldInfo> _variables = [];
    private readonly List<FieldInfo> _collections = [];
    private readonly List<int> _levels = [];
    private readonly List<NetCall> _calls = [];

    private NetPlan(Type type)
    {
        if (type.BaseType is { } above && above != typeof(NetComponent))
        {
            var plan = Of(above);
            _variables.AddRange(plan._variables);
            _collections.AddRange(plan._collections);
            _levels.AddRange(plan._levels);
            _calls.AddRange(plan._calls);
        }

        // Reflection doesn't guarantee any order. The tokens are in the order of the declarations.
        var fields = type.GetFields(Own).Where(field => field.FieldType.IsAssignableTo(typeof(SyncField))).OrderBy(field => field.MetadataToken).ToLookup(IsVariable);
        var before = _variables.Count;
        _variables.AddRange(fields[true]);
        _collections.AddRange(fields[false]);
        // A class without variables of its own adds no level, so the levels rise strictly. With
        // three variables in the base class and two in this one, they are 3 and 5.
        if (_variables.Count > before)
            _levels.Add(_variables.Count);
        // The limit holds for the variables of this class alone, but for the collections of all
        // classes together, as those share one mask.
        if (_variables.Count - before > Most || _collections.Count > Most)
            throw new InvalidOperationException($"{type} has more than {Most} synced fields of one kind. Split the class.");

        foreach (var method in type.GetMethods(Own).OrderBy(method => method.MetadataToken))
        {
            if (method.IsDefined(typeof(CommandAttribute), false))
                Add(new NetCall(method, isCommand: true, exceptOwner: false));
            else if (method.GetCustomAttribute<ClientCallAttribute>(false) is { } marked)
                Add(new NetCall(method, isCommand: false, marked.ExceptOwner));
        }
    }

    /// <summary>For each class with variables: the number of variables up to its last one.</summary>
    public List<int> Levels => _levels;

    public IReadOnlyList<NetCall> Calls => _calls;

    public IEnumerable<FieldInfo> Fields => _variables.Concat(_collections);

    public static NetPlan Of(Type type) => Plans.GetOrAdd(type, static type => new(type));

    /// <summary>The variables of a component. Each class has a mask of its own.</summary>
    public SyncField[] BindVariables(NetComponent component)
    {
        var level = 0;
        var fields = new SyncField[_variables.Count];
        for (var i = 0; i < fields.Length; i++)
        {
            // With the levels 3 and 5, the fields 0 to 2 get the places 0 to 2. At 3 the level
            // goes up, and the fields 3 and 4 get the places 0 and 1. The last level equals the
            // number of fields, so the index stays within the list.
            if (i == _levels[level])
                level++;
            fields[i] = Bind(component, _variables[i], i - (level == 0 ? 0 : _levels[level - 1]));
        }

        return fields;
    }

    public SyncField[] BindCollections(NetComponent component)
    {
        var fields = new SyncField[_collections.Count];
        for (var i = 0; i < fields.Length; i++)
            fields[i] = Bind(component, _collections[i], i);
        return fields;
    }

    public NetCall Call(string name)
    {
        for (var i = 0; i < _calls.Count; i++)
        {
            if (_calls[i].Name == name)
                return _calls[i];
        }

        throw new InvalidOperationException($"{name} uses Relay but bears neither [Command] nor [ClientCall].");
    }

    public NetCall? Call(ushort identifier)
    {
        for (var i = 0; i < _calls.Count; i++)
        {
            if (_calls[i].Identifier == identifier)
                return _calls[i];
        }

        return null;
    }

    private static bool IsVariable(FieldInfo field) => field.FieldType.IsGenericType && field.FieldType.GetGenericTypeDefinition() == typeof(SyncVar<>);

    private static SyncField Bind(NetComponent component, FieldInfo info, int place)
    {
        var field = (SyncField?)info.GetValue(component)
            ?? throw new InvalidOperationException($"{info.DeclaringType}.{info.Name} is synced, so it has to be made in the constructor.");
        // The shift needs a place from 0 to 63, which the check in the constructor ensures; 64
        // would wrap round to the first bit.
        field.Bind(component, 1ul << place);
        return field;
    }

    private void Add(NetCall call)
    {
        // Inherited calls are in the list already, so an overload or a marked override of one is
        // refused too.
        foreach (var other in _calls)
        {
            if (other.Name == call.Name || other.Identifier == call.Identifier)
                throw new InvalidOperationException($"{call} and {other} have the same network identifier. Rename one.");
        }

        _calls.Add(call);
    }
}
