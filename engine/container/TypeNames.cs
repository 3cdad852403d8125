namespace Engine;

internal static class TypeNames
{
    /// <summary>The name as it is written in code, such as IFactory&lt;Unit&gt;, for messages.</summary>
    public static string Spoken(this Type type)
    {
        if (type.IsSZArray)
            return $"{type.GetElementType()!.Spoken()}[]";
        return type.IsGenericType
            ? $"{type.Name.Split('`')[0]}<{string.Join(", ", type.GetGenericArguments().Select(argument => argument.Spoken()))}>"
            : type.Name;
    }
}
