/*
 * Finds by reflection which hooks a component type overrides and caches the result per type.
 * SceneComponent's constructor stores these flags, which Create, TurnOn, TurnOff and End test
 * before running a hook.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>The hooks of a component type: those that it overrides. Others are never called.</summary>
[Flags]
internal enum Hooks : byte
{
    None = 0,
    Created = 1,
    Enabled = 2,
    Started = 4,
    FixedStep = 8,
    Frame = 16,
    LateFrame = 32,
    Disabled = 64,
    Destroyed = 128,
}

internal static class HookPlan
{
    private static readonly ConcurrentDictionary<Type, Hooks> Plans = new();

    public static Hooks Of(Type type) => Plans.GetOrAdd(type, static type =>
    {
        var hooks = Hooks.None;
        foreach (var (name, hook) in SceneComponent.HookNames)
        {
            // The empty parameter list keeps an overload such as Frame(int) from making the lookup
            // ambiguous.
            var method = type.GetMethod(name, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, Type.EmptyTypes)!;
            // The first test rejects a method that merely hides the hook with "new", the second an
            // inherited empty hook. Overriding Created and Frame gives 1 | 16 = 17.
            if (method.GetBaseDefinition().DeclaringType == typeof(SceneComponent) && method.DeclaringType != typeof(SceneComponent))
                hooks |= hook;
        }

        return hooks;
    });
}
