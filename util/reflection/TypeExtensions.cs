namespace Corestone.Runtime.Reflection;

public static class TypeExtensions
{
    /// <summary>Whether the type is the other one or derived from it. Interfaces don't count.</summary>
    public static bool IsDerivedFrom(this Type? checkedType, Type? targetType)
    {
        if (targetType is null)
            return false;
        for (var type = checkedType; type is not null; type = type.BaseType)
        {
            if (type == targetType)
                return true;
        }

        return false;
    }
}
