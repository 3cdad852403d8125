namespace Engine;

/// <summary>
/// A part of the state of a <see cref="NetComponent"/> that the server synchronises with all clients. Create it in the
/// component's constructor, in a readonly field.
/// </summary>
public abstract class SyncField
{
    private protected SyncField() { }

    /// <summary>Null until its component is added to an object.</summary>
    internal NetComponent? Owner { get; private set; }

    /// <summary>Its bit in the mask of changed fields.</summary>
    internal ulong Bit { get; private set; }

    /// <summary>Null in a template.</summary>
    private protected WorldNetwork? Network => Owner is { SceneObject.IsTemplate: false } ? Owner.World.Network : null;

    internal void Bind(NetComponent owner, ulong bit)
    {
        if (Owner is not null)
            throw new InvalidOperationException($"One synced field can't serve both {Owner} and {owner}. Make it in the constructor.");
        Owner = owner;
        Bit = bit;
    }

    internal abstract void WriteAll(NetWriter writer);

    internal abstract void ReadAll(NetReader reader);

    internal abstract void WriteChange(NetWriter writer);

    internal abstract void ReadChange(NetReader reader);

    /// <summary>Forgets the changes that were stored for sending.</summary>
    internal virtual void ForgetChange() { }

    /// <summary>Logs an exception of a listener after a change has arrived, so that reading continues.</summary>
    private protected void Blame(Exception failure) => Owner!.World.Log.Exception(failure, Owner.ToString());
}
