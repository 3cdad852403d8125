using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine.Desktop;

/// <summary>
/// Has the program's code compiled beside the game. Each method would be when it is first called, and a battle calls
/// thousands of new ones within its first frames.
/// </summary>
public static class CodeAhead
{
    private const BindingFlags All = BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>Returns at once. On a small machine the game needs all there is.</summary>
    /// <param name="assemblies">The game's; the engine comes by itself.</param>
    public static void Compile(params Assembly[] assemblies)
    {
        if (Environment.ProcessorCount > 2)
            new Thread(() => CompileAll([.. assemblies, typeof(World).Assembly, typeof(CodeAhead).Assembly])) { Name = "Code", IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();
    }

    private static void CompileAll(Assembly[] assemblies)
    {
        foreach (var assembly in assemblies)
        {
            foreach (var type in assembly.GetTypes())
            {
                if (type.ContainsGenericParameters)
                    continue;
                foreach (var member in type.GetMembers(All))
                {
                    if (member is MethodBase { IsAbstract: false, ContainsGenericParameters: false } method)
                        Compile(method);
                }
            }
        }
    }

    private static void Compile(MethodBase method)
    {
        try
        {
            RuntimeHelpers.PrepareMethod(method.MethodHandle);
        }
        catch (Exception)
        {
            // What is called from outside only can't be compiled ahead; it will be when it is called.
        }
    }
}
