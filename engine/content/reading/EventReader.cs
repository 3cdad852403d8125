/*
 * Builds an event object from JSON and connects the calls written there to methods. Of returns the
 * reader for one event type, which hands each call to Wire. Wire resolves the target, collects the
 * methods that Callable finds under the written name and keeps those that pass Fits. Exactly one
 * must remain; otherwise the scope gets an error and this call stays unconnected, while the rest
 * of a list is still read.
 */
using System.Reflection;
using System.Text.Json;

namespace Engine.Reading;

/// <summary>
/// Reads the calls that content connects to an event: { "to": "#Door", "call": "Open" }, or a list of these. The method
/// belongs to the object or one of its components. It takes the event's values, the value of "with", or nothing.
/// </summary>
internal static class EventReader
{
    public static ValueReader Of(Type type) => (json, scope) =>
    {
        var wired = (IWired)Activator.CreateInstance(type)!;
        if (json.ValueKind == JsonValueKind.Array)
        {
            foreach (var call in json.EnumerateArray())
                Wire(wired, call, scope);
        }
        else
        {
            Wire(wired, json, scope);
        }

        return wired;
    };

    private static void Wire(IWired wired, JsonElement json, Scope scope)
    {
        if (json.ValueKind != JsonValueKind.Object || !json.TryGetProperty("to"u8, out var to) || to.ValueKind != JsonValueKind.String
            || !json.TryGetProperty("call"u8, out var call) || call.ValueKind != JsonValueKind.String)
        {
            scope.Fail(json, "should be { \"to\": \"#Door\", \"call\": \"Open\" }.");
            return;
        }

        // An unknown key is an error but doesn't stop the wiring, so that later mistakes in the
        // same call are reported as well.
        foreach (var property in json.EnumerateObject())
        {
            if (property.Name is not ("to" or "call" or "with"))
                scope.Fail(property.Value, "does not belong to a wired event, which has \"to\", \"call\" and \"with\".");
        }

        var target = scope.Resolve(to, to.GetString()!, typeof(object));
        if (target == Scope.Failed)
            return;
        var hasValue = json.TryGetProperty("with"u8, out var with);
        var given = wired.Listener.GetGenericArguments();
        object[] candidates = target is SceneObject o ? [o, .. o.ComponentList] : [target];
        var fitting = candidates
            .SelectMany(candidate => Callable(candidate.GetType()).Where(method => NameOf(method) == call.GetString()).Select(method => (Target: candidate, Method: method)))
            .Where(found => Fits(found.Method, given, hasValue)).ToArray();
        // Overloads count too: for an event with one int, Open() and Open(int) both fit, so the
        // call is refused as ambiguous.
        if (fitting.Length != 1)
        {
            scope.Fail(call, fitting.Length > 1
                ? $"{to} has {fitting.Length} of these: {string.Join(", ", fitting.Select(found => found.Target.GetType().Name))}. Say which: \"{to}:{fitting[0].Target.GetType().Name}\"."
                : $"{to} has nothing that can be called so {(hasValue ? "with one value" : $"with {given.Length} values or none")}. It has: {string.Join(", ", candidates.SelectMany(one => Callable(one.GetType())).Select(NameOf).Distinct().DefaultIfEmpty("nothing marked [Callable]"))}.");
            return;
        }

        var (owner, method) = fitting[0];
        // With equal counts, zero included, the method can listen directly. A WiredCall is needed
        // where the event's values are dropped or the value of "with" takes their place.
        if (!hasValue && method.GetParameters().Length == given.Length)
        {
            wired.Wire(Delegate.CreateDelegate(wired.Listener, owner, method));
            return;
        }

        var value = hasValue ? ValueReaders.Of(method.GetParameters()[0].ParameterType)(with, scope) : null;
        if (value != Scope.Failed)
            wired.Wire(new WiredCall(owner, method, hasValue ? [value] : []).For(wired.Listener));
    }

    /// <summary>
    /// For "with", only the count matters here, because the value is read as the parameter's type
    /// afterwards. Otherwise each type must be equal or a reference conversion: a string can go to
    /// an object parameter, but an int can't, because a delegate doesn't box its arguments.
    /// </summary>
    private static bool Fits(MethodInfo method, Type[] given, bool hasValue)
    {
        var taken = method.GetParameters();
        return hasValue ? taken.Length == 1
            : taken.Length == 0 || taken.Length == given.Length && taken.Zip(given, static (wanted, value) =>
                wanted.ParameterType == value || !value.IsValueType && wanted.ParameterType.IsAssignableFrom(value)).All(fits => fits);
    }

    /// <summary>
    /// Goes up the base types one by one, because reflection on a derived type doesn't return the
    /// private methods of its bases. With inherit off, an unmarked override isn't listed beside the
    /// marked method that it overrides.
    /// </summary>
    private static IEnumerable<MethodInfo> Callable(Type type)
    {
        for (var level = type; level is not null; level = level.BaseType)
        {
            foreach (var method in level.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                if (method.IsDefined(typeof(CallableAttribute), inherit: false))
                    yield return method;
            }
        }
    }

    /// <summary>Content calls the setter of a property by the property's name.</summary>
    private static string NameOf(MethodInfo method) => method.IsSpecialName ? method.Name[(method.Name.IndexOf('_') + 1)..] : method.Name;
}
