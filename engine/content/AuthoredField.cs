using System.Reflection;
using System.Text;
using Engine.Reading;

namespace Engine;

/// <summary>One field that content can fill.</summary>
public sealed class AuthoredField
{
    private readonly ThemePart? _themed;

    internal AuthoredField(FieldInfo field)
    {
        Field = field;
        Key = field.GetCustomAttribute<AuthoredAttribute>()!.Key ?? KeyOf(field.Name);
        KeyBytes = Encoding.UTF8.GetBytes(Key);
        Fill = field.GetCustomAttribute<FillAttribute>();
        _themed = field.GetCustomAttribute<ThemedAttribute>()?.Part;
        IsPlain = AuthoredType.IsPlain(field.FieldType);
        HoldsRecords = AuthoredType.MayHoldRecords(field.FieldType);
        if (field.FieldType.IsValueType)
            return;
        var nullability = new NullabilityInfoContext().Create(field);
        IsRequired = nullability.WriteState != NullabilityState.Nullable;
        var item = nullability.ElementType ?? nullability.GenericTypeArguments.LastOrDefault();
        AreItemsRequired = item is { Type.IsValueType: false, WriteState: not NullabilityState.Nullable };
    }

    public FieldInfo Field { get; }

    /// <summary>Its name in a content file: without the underscore, first letter small.</summary>
    public string Key { get; }

    internal byte[] KeyBytes { get; }

    public Type Type => Field.FieldType;

    /// <summary>A reference that may not stay empty.</summary>
    public bool IsRequired { get; }

    /// <summary>The items of the list must not be null.</summary>
    internal bool AreItemsRequired { get; }

    /// <summary>Its value can contain records, which have authored fields of their own.</summary>
    internal bool HoldsRecords { get; }

    /// <summary>A copy gets the same value.</summary>
    internal bool IsPlain { get; }

    internal FillAttribute? Fill { get; }

    internal ValueReader Read => field ??= _themed is { } part ? ValueReaders.Themed(ValueReaders.Of(Type), part) : ValueReaders.Of(Type);

    public object? Get(object owner) => Field.GetValue(owner);

    public void Set(object owner, object? value) => Field.SetValue(owner, value);

    private static string KeyOf(string name)
    {
        if (name.StartsWith('<'))
            name = name[1..name.IndexOf('>')];
        name = name.TrimStart('_');
        return char.ToLowerInvariant(name[0]) + name[1..];
    }

    public override string ToString() => $"{Field.DeclaringType?.Name}.{Field.Name}";
}
