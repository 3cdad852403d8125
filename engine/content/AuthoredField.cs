using System.Reflection;

namespace Engine;

/// <summary>One field that content can fill.</summary>
public sealed class AuthoredField
{
    internal AuthoredField(FieldInfo field)
    {
        Field = field;
        var name = field.Name;
        if (name.StartsWith('<'))
            name = name[1..name.IndexOf('>')];
        name = name.TrimStart('_');
        Key = char.ToLowerInvariant(name[0]) + name[1..];
        IsRequired = !field.FieldType.IsValueType && new NullabilityInfoContext().Create(field).WriteState != NullabilityState.Nullable;
    }

    public FieldInfo Field { get; }

    /// <summary>Its name in a content file: without the underscore, first letter small.</summary>
    public string Key { get; }

    public Type Type => Field.FieldType;

    /// <summary>A reference that may not stay empty.</summary>
    public bool IsRequired { get; }

    public object? Get(object owner) => Field.GetValue(owner);

    public void Set(object owner, object? value) => Field.SetValue(owner, value);

    public override string ToString() => $"{Field.DeclaringType?.Name}.{Field.Name}";
}
