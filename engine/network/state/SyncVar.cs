namespace Engine;

/// <summary>
/// A value that the server changes and all clients receive. A client can change its own copy, until the next value of
/// the server arrives.
/// <para>For a <see cref="NetObject"/>, the id is stored, and the object is looked up whenever the value is read, because
/// it can be spawned later or no longer exist.</para>
/// </summary>
/// <param name="changed">
/// Called with the old and the new value: on a client when a value arrives, on a host when it is set. On a dedicated server
/// it is not called, so code that changes the value there has to do it if needed.
/// </param>
/// <param name="flows">
/// For values that change continuously, such as where a unit aims. They are only sent every
/// <see cref="WorldNetwork.FlowInterval"/> seconds, and together with other changes of their component. Calls don't wait for
/// them, so the receiver of a call may still have an older value.
/// </param>
public sealed class SyncVar<T>(Action<T, T>? changed = null, bool flows = false) : SyncField
{
    private static readonly bool IsReference = typeof(T) == typeof(NetObject);

    private T _value = default!;
    private uint _id;

    public T Value
    {
        get => IsReference ? (T)(object?)Network?.Find(_id)! : _value;
        set
        {
            var old = Value;
            if (Store(value) && changed is not null && Network is { IsHost: true })
                changed(old, Value);
        }
    }

    /// <summary>Sets the value without calling the callback, even on a host.</summary>
    public void SetSilently(T value) => Store(value);

    internal override void WriteAll(NetWriter writer)
    {
        if (IsReference)
            writer.WriteFixedUInt(_id);
        else
            writer.Write(_value);
    }

    internal override void ReadAll(NetReader reader)
    {
        var old = Value;
        if (IsReference)
        {
            var id = reader.ReadFixedUInt();
            if (id == _id)
                return;
            _id = id;
        }
        else
        {
            var value = reader.Read<T>();
            if (EqualityComparer<T>.Default.Equals(_value, value))
                return;
            _value = value;
        }

        try
        {
            changed?.Invoke(old, Value);
        }
        catch (Exception failure)
        {
            Blame(failure);
        }
    }

    internal override void WriteChange(NetWriter writer) => WriteAll(writer);

    internal override void ReadChange(NetReader reader) => ReadAll(reader);

    private bool Store(T value)
    {
        if (IsReference)
        {
            var id = Network?.IdOf((NetObject?)(object?)value) ?? 0;
            if (id == _id)
                return false;
            _id = id;
        }
        else
        {
            if (EqualityComparer<T>.Default.Equals(_value, value))
                return false;
            _value = value;
        }

        Owner?.NoteVariable(Bit, flows);
        return true;
    }
}
