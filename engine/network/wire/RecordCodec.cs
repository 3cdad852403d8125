/*
 * Sends a structure field by field with no names or lengths, so both sides must agree on the
 * fields and their order. FindParts has to run first: it pairs the codec of each field's type with
 * a delegate from RecordFields that returns a reference to the field. Write and Read then only
 * loop over these pairs.
 */
using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Emit;

namespace Engine.Network;

/// <summary>Writes a structure as its fields, in the order of their declaration, without anything else.</summary>
internal sealed class RecordCodec<T> : Codec<T>
{
    private Field[] _fields = [];

    /// <summary>
    /// Field types are known only at run time, so reflection closes the nested type; T comes first
    /// because a nested type also takes its outer type's parameters.
    /// </summary>
    public override void FindParts(Codecs codecs) => _fields = Array.ConvertAll(RecordFields.Of(typeof(T)),
        field => (Field)Activator.CreateInstance(typeof(RecordCodec<>.Field<>).MakeGenericType(typeof(T), field.FieldType), field, codecs)!);

    public override void Write(NetWriter writer, T value)
    {
        foreach (var field in _fields)
            field.Write(writer, ref value);
    }

    public override T Read(NetReader reader)
    {
        // No constructor of T runs; each field is then assigned in place.
        var value = default(T)!;
        foreach (var field in _fields)
            field.Read(reader, ref value);
        return value;
    }

    private abstract class Field
    {
        public abstract void Write(NetWriter writer, ref T owner);

        public abstract void Read(NetReader reader, ref T owner);
    }

    private sealed class Field<TValue>(FieldInfo field, Codecs codecs) : Field
    {
        private readonly Codec<TValue> _codec = codecs.Of<TValue>();
        private readonly FieldAccess<T, TValue> _access = RecordFields.Access<T, TValue>(field);

        public override void Write(NetWriter writer, ref T owner) => _codec.Write(writer, _access(ref owner));

        public override void Read(NetReader reader, ref T owner) => _access(ref owner) = _codec.Read(reader);
    }
}

/// <summary>
/// The result refers into the owner itself, so assigning to it changes the owner and not a copy.
/// </summary>
internal delegate ref TValue FieldAccess<TOwner, TValue>(ref TOwner owner);

internal static class RecordFields
{
    /// <summary>
    /// The key is the field alone, so each request for it must use the same TOwner and TValue, or
    /// the cast in Access fails.
    /// </summary>
    private static readonly ConcurrentDictionary<FieldInfo, Delegate> Ways = new();

    /// <summary>The fields in the order of their declaration, which reflection doesn't guarantee.</summary>
    public static FieldInfo[] Of(Type type) =>
        [.. type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).OrderBy(field => field.MetadataToken)];

    /// <summary>Creates access to a field that is as fast as in compiled code, even for private and readonly fields.</summary>
    public static FieldAccess<TOwner, TValue> Access<TOwner, TValue>(FieldInfo field) =>
        (FieldAccess<TOwner, TValue>)Ways.GetOrAdd(field, static field =>
        {
            var method = new DynamicMethod(field.Name, typeof(TValue).MakeByRefType(), [typeof(TOwner).MakeByRefType()], typeof(RecordFields).Module, skipVisibility: true);
            var code = method.GetILGenerator();
            code.Emit(OpCodes.Ldarg_0);
            // The argument is already the owner's address, as ldflda needs it; this holds only if
            // TOwner is a structure.
            code.Emit(OpCodes.Ldflda, field);
            code.Emit(OpCodes.Ret);
            return method.CreateDelegate<FieldAccess<TOwner, TValue>>();
        });
}
