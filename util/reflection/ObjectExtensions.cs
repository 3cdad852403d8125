using System.Reflection;

namespace Corestone.Runtime.Reflection;

/// <summary>Reads and writes hidden fields of an object by their names. Private fields of base classes are not found.</summary>
public static class ObjectExtensions
{
    public static bool TryGetInstancePrivateField<T>(this object obj, string fieldName, [MaybeNullWhen(false)] out T value)
    {
        if (FindField(obj, fieldName)?.GetValue(obj) is T found)
        {
            value = found;
            return true;
        }

        value = default;
        return false;
    }

    /// <summary>Sets the field only if its present value has exactly this type.</summary>
    public static bool TrySetInstancePrivateField<T>(this object obj, string fieldName, T value)
    {
        var field = FindField(obj, fieldName);
        if (field?.GetValue(obj)?.GetType() != typeof(T))
            return false;
        field.SetValue(obj, value);
        return true;
    }

    private static FieldInfo? FindField(object obj, string name) =>
        obj.GetType().GetField(name, BindingFlags.Instance | BindingFlags.NonPublic);
}
