using System.Reflection;
using System.Security.Cryptography;
using System.Text;

namespace Engine.Network;

/// <summary>
/// All messages and networked components of the program. Both sides must have the same ones. A hash of them prevents
/// connections between different programs.
/// </summary>
internal sealed class NetTypes
{
    private static readonly Lazy<NetTypes> Found = new(() => new NetTypes(TypesOfProgram()));

    private readonly Dictionary<ushort, Type> _messages = [];
    private readonly SortedSet<string> _description = new(StringComparer.Ordinal);

    public NetTypes(IEnumerable<Type> types)
    {
        _description.Add($"version {typeof(NetTypes).Assembly.GetName().Version}");
        foreach (var type in types)
        {
            if (type.ContainsGenericParameters || type.IsInterface)
                continue;
            if (type.IsAssignableTo(typeof(INetMessage)))
                AddMessage(type);
            else if (type.IsAssignableTo(typeof(NetComponent)) && type != typeof(NetComponent))
                AddComponent(type);
        }
    }

    public static NetTypes All => Found.Value;

    public bool IsMessage(ushort identifier) => _messages.ContainsKey(identifier);

    /// <summary>
    /// The hash of everything that must be the same on two peers, including the codecs and the names of the world.
    /// </summary>
    public ulong Protocol(Codecs codecs, IEnumerable<string> names)
    {
        var text = string.Join('\n', _description.Concat(codecs.Added).Concat(names.Order(StringComparer.Ordinal)));
        return BitConverter.ToUInt64(SHA256.HashData(Encoding.UTF8.GetBytes(text)));
    }

    private void AddMessage(Type type)
    {
        var identifier = NetNames.Message(type);
        if (Enum.IsDefined((FrameKind)identifier) || !_messages.TryAdd(identifier, type))
            throw new InvalidOperationException($"The message {type} has the same identifier as {_messages.GetValueOrDefault(identifier)?.ToString() ?? "a frame of the network"}. Rename it.");
        Describe(type);
    }

    private void AddComponent(Type type)
    {
        var plan = NetPlan.Of(type);
        // This isn't done when content is read, because it would delay the first frame, which needs none of these
        // calls.
        foreach (var call in plan.Calls)
            call.CompileAhead();
        _description.Add($"{type}: {string.Join(", ", plan.Fields.Select(field => field.FieldType))}; {string.Join(", ", plan.Calls.Select(call => call.Signature))}");
        foreach (var sent in plan.Fields.SelectMany(field => field.FieldType.GetGenericArguments()).Concat(plan.Calls.SelectMany(call => call.Parameters)))
            Describe(sent);
    }

    private void Describe(Type type)
    {
        if (type.HasElementType)
            Describe(type.GetElementType()!);
        foreach (var argument in type.GetGenericArguments())
            Describe(argument);
        if (!type.IsValueType || type.IsPrimitive || type.Assembly == typeof(object).Assembly)
            return;
        var parts = type.IsEnum ? [Enum.GetUnderlyingType(type)] : Array.ConvertAll(RecordFields.Of(type), field => field.FieldType);
        if (!_description.Add($"{type}: {string.Join<Type>(", ", parts)}"))
            return;
        foreach (var part in parts)
            Describe(part);
    }

    /// <summary>
    /// Only assemblies that refer to the engine can contain such types. Unused ones are searched, too, because the
    /// other side may have used them.
    /// </summary>
    private static IEnumerable<Type> TypesOfProgram()
    {
        var engine = typeof(NetTypes).Assembly;
        var seen = new HashSet<string> { engine.GetName().Name! };
        var open = new Queue<Assembly>(AppDomain.CurrentDomain.GetAssemblies().Where(assembly => !assembly.IsDynamic && RefersToEngine(assembly) && seen.Add(assembly.GetName().Name!)));
        var types = new List<Type>(engine.GetTypes());
        while (open.TryDequeue(out var assembly))
        {
            types.AddRange(assembly.GetTypes());
            foreach (var name in assembly.GetReferencedAssemblies())
            {
                if (IsOwn(name) && seen.Add(name.Name!) && Assembly.Load(name) is var next && RefersToEngine(next))
                    open.Enqueue(next);
            }
        }

        return types;

        bool RefersToEngine(Assembly assembly) => Array.Exists(assembly.GetReferencedAssemblies(), name => name.Name == engine.GetName().Name);

        static bool IsOwn(AssemblyName name) => !name.Name!.StartsWith("System", StringComparison.Ordinal) && !name.Name.StartsWith("Microsoft", StringComparison.Ordinal);
    }
}
