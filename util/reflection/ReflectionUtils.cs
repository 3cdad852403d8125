/*
 * Runs a static method that is known only by names, in three lookups: the assembly, the type in
 * it, then the method. Each lookup needs the one before, and the first that finds nothing logs an
 * error and returns.
 */
using System.Reflection;
using Engine;

namespace Corestone.Runtime;

public static class ReflectionUtils
{
    private const string Tag = "Reflection Invoke";

    /// <summary>
    /// Calls a static method without parameters by its name, and ignores the result. If it can't be found, this is only
    /// logged.
    /// </summary>
    public static void InvokeMethod(string assemblyName, string namespaceName, string className, string methodName, BindingFlags methodFlags)
    {
        var log = World.Current.Log;
        // Searches only assemblies that are already loaded, by simple name without version or
        // culture.
        var assembly = AppDomain.CurrentDomain.GetAssemblies().FirstOrDefault(each => each.GetName().Name == assemblyName);
        if (assembly is null)
        {
            log.Error($"Assembly '{assemblyName}' is not found", Tag);
            return;
        }

        var typeName = $"{namespaceName}.{className}";
        var type = assembly.GetType(typeName);
        if (type is null)
        {
            log.Error($"Type '{typeName}' is not found", Tag);
            return;
        }

        // The flags need Static, and Public or NonPublic, to find a static method. Several
        // matching overloads throw an AmbiguousMatchException.
        var method = type.GetMethod(methodName, methodFlags);
        if (method is null)
        {
            log.Error($"Method '{typeName}.{methodName}' is not found", Tag);
            return;
        }

        // An exception from the method arrives wrapped in a TargetInvocationException, and the
        // line below is not logged.
        method.Invoke(null, null);
        log.Info($"Invoked method'{typeName}.{methodName}'", Tag);
    }
}
