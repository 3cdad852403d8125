namespace Engine;

/// <summary>
/// What the synced collections share. The server writes them; every change travels on its own and raises the event once
/// on each side, inside the change. What a client finds in them at the start raises none.
/// </summary>
public abstract class SyncCollection<TChange> : SyncField where TChange : struct
{
    private readonly List<TChange> _changes = [];

    private protected SyncCollection() { }

    /// <summary>Makes the change and keeps the old element in it. One that is impossible fails and changes nothing.</summary>
    private protected abstract void Apply(ref TChange change);

    private protected abstract void Tell(in TChange change);

    private protected abstract void Write(NetWriter writer, in TChange change);

    private protected abstract TChange Read(NetReader reader);

    /// <summary>False on a client, which has nothing to write here.</summary>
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
        Tell(change);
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
                Tell(change);
            }
            catch (Exception failure)
            {
                Blame(failure);
            }
        }
    }

    internal sealed override void ForgetChange() => _changes.Clear();
}
