namespace Engine;

/// <summary>
/// A value that the server writes and every client has. A client may write its own copy, which lasts until the
/// server's next value comes.
/// <para>The callback (old, new) runs where a value arrives, and on a host inside the write. On a dedicated server it
/// does not run; code that writes there calls it itself where needed.</para>
/// <para>Of a <see cref="NetObject"/> the id is kept, and the object is looked up at every reading: it may come
/// later, or be gone.</para>
/// </summary>
/// <param name="changed">Takes the old and the new value.</param>
/// <param name="flows">
/// For values that change continuously, such as where a unit aims. They are only sent every <see
/// cref="WorldNetwork.FlowInterval"/> seconds, and together with other changes of their component. Calls don't wait for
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
