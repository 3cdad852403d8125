using System.Reflection;

namespace Engine.Network;

/// <summary>Converts names to the short identifiers that are sent instead.</summary>
internal static class NetNames
{
    /// <summary>32-bit FNV-1a over the low 8 bits of each character.</summary>
    public static uint Hash(string text)
    {
        var hash = 2_166_136_261;
        foreach (var character in text)
            hash = (hash ^ (byte)character) * 16_777_619;
        return hash;
    }

    public static ushort Message(Type type)
    {
        var hash = Hash(type.ToString());
        return (ushort)(hash ^ (hash >> 16));
    }

    public static ushort Message<T>() => OfMessage<T>.Value;

    public static ushort Call(MethodInfo method) => (ushort)Hash(Signature(method));

    public static string Signature(MethodInfo method) =>
        $"{method.ReturnType} {method.DeclaringType}::{method.Name}({string.Join(',', method.GetParameters().Select(parameter => parameter.ParameterType))})";

    /// <summary>
    /// The signature of the method with this name in a class or its nearest base class that has one. Without such a
    /// method, this is just the name.
    /// </summary>
    public static string Signature(Type type, string name)
    {
        for (var at = type; at is not null; at = at.BaseType)
        {
            const BindingFlags own = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
            if (Array.Find(at.GetMethods(own), method => method.Name == name) is { } found)
                return Signature(found);
        }

        return name;
    }

    private static class OfMessage<T>
    {
        public static readonly ushort Value = Message(typeof(T));
    }
}
