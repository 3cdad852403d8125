using System.Reflection;
using System.Runtime.CompilerServices;
using Engine.Network;

namespace Engine.Desktop;

/// <summary>
/// Has the program's code compiled on another thread. Otherwise each method is compiled when it is first called, and a
/// battle calls thousands of new ones within its first frames. Generic methods are compiled anew for each value type
/// that they work on, so calls are followed to find out for which.
/// </summary>
public sealed class CodeAhead
{
    private const BindingFlags All = BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    private readonly Assembly[] _assemblies;
    private readonly HashSet<(Module, int Token, int Values)> _known = [];
    private readonly Queue<MethodBase> _next = [];

    internal CodeAhead(Assembly[] assemblies) => _assemblies = assemblies;

    /// <summary>Starts the compilation and returns at once.</summary>
    /// <param name="assemblies">The assemblies of the game. Those of the engine are added automatically.</param>
    public static void Compile(params Assembly[] assemblies)
    {
        // Reading this list for the first time searches all types, which would delay the frame that starts a battle.
        Task.Run(() => NetTypes.All);
        var ahead = new CodeAhead([.. assemblies, typeof(World).Assembly, typeof(CodeAhead).Assembly]);
        new Thread(ahead.CompileAll) { Name = "Code", IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();
    }

    internal void CompileAll()
    {
        foreach (var type in _assemblies.SelectMany(assembly => assembly.GetTypes()))
            Add(type);
        // Methods found on the way come last, so that little is missing if the first battle begins before the end.
        while (_next.TryDequeue(out var method))
            Compile(method);
    }

    private void Compile(MethodBase method)
    {
        try
        {
            // A method that implements an interface has no entry point yet, and without one it would be skipped.
            method.MethodHandle.GetFunctionPointer();
            RuntimeHelpers.PrepareMethod(method.MethodHandle);
            foreach (var called in CalledMethods.Of(method))
                Follow(called);
        }
        catch (Exception)
        {
            // The method is compiled when it is called, and its caller gets the error.
        }
    }

    private void Follow(MethodBase called)
    {
        if (called.IsGenericMethod || called.DeclaringType!.IsGenericType)
            Add(called);
        if (called.IsConstructor)
            Add(called.DeclaringType);
        if (called.IsGenericMethod)
        {
            foreach (var argument in called.GetGenericArguments())
                Add(argument);
        }
    }

    /// <summary>
    /// Adds all methods of our own types, because calls through an interface don't name the type that implements it. Of
    /// the runtime's types that would be far too many, except for the tasks in which methods wait.
    /// </summary>
    private void Add(Type? type)
    {
        for (; type is not null && (_assemblies.Contains(type.Assembly) || type.IsAssignableTo(typeof(Task))) && IsNew(type, type.GetGenericArguments()); type = type.BaseType)
        {
            foreach (var member in type.GetMembers(All))
            {
                if (member is MethodBase method && (method.IsVirtual || !type.IsGenericType))
                    Add(method);
            }
        }
    }

    private void Add(MethodBase method)
    {
        if (IsNew(method, [.. method.DeclaringType!.GetGenericArguments(), .. method.IsGenericMethod ? method.GetGenericArguments() : []]) && method.GetMethodBody() is not null)
            _next.Enqueue(method);
    }

    /// <summary>Generic code is shared by all classes, so only the value types among the arguments make it a different one.</summary>
    private bool IsNew(MemberInfo member, Type[] arguments)
    {
        var values = new HashCode();
        foreach (var argument in arguments)
        {
            if (argument.ContainsGenericParameters)
                return false;
            values.Add(argument.IsValueType ? argument : null);
        }

        return _known.Add((member.Module, member.MetadataToken, values.ToHashCode()));
    }
}
