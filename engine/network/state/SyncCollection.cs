namespace Engine;

/// <summary>
/// The base class of synced collections. Only the server changes them. Each change is sent separately and raises the
/// event once on each side, within the change. The content that a new client receives raises no events.
/// </summary>
public abstract class SyncCollection<TChange> : SyncField where TChange : struct
{
    private readonly List<TChange> _changes = [];

    private protected SyncCollection() { }

    /// <summary>
    /// Applies the change and stores the old element in it. If the change is impossible, this throws an exception, and
    /// nothing is changed.
    /// </summary>
    private protected abstract void Apply(ref TChange change);

    private protected abstract void RaiseChanged(in TChange change);

    private protected abstract void Write(NetWriter writer, in TChange change);

    private protected abstract TChange Read(NetReader reader);

    /// <summary>False on a client, which must not change the collection.</summary>
    private protected bool Change(TChange change)
    {
        if (Network is { ClientActive: true, ServerActive: false })
        {
            Owner!.World.Log.Warning($"{Owner}: a client can't change a synced collection, so nothing was changed. Let the server do it.");
            return false;
        }

        Apply(ref change);
        if (Owner?.NoteCollection(Bit) == true)
            _changes.Add(change);
        RaiseChanged(change);
        return true;
    }

    internal sealed override void WriteChange(NetWriter writer)
    {
        writer.WriteVarUInt((uint)_changes.Count);
        for (var i = 0; i < _changes.Count; i++)
            Write(writer, _changes[i]);
    }

    internal sealed override void ReadChange(NetReader reader)
    {
        for (var left = reader.ReadVarUInt(); left > 0; left--)
        {
            var change = Read(reader);
            Apply(ref change);
            try
            {
                RaiseChanged(change);
            }
            catch (Exception failure)
            {
                Blame(failure);
            }
        }
    }

    internal sealed override void ForgetChange() => _changes.Clear();
}
