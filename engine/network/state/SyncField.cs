namespace Engine;

/// <summary>
/// State of a <see cref="NetComponent"/> that the server keeps equal on all peers. It stands in a readonly field of
/// the component, made in its constructor.
/// </summary>
public abstract class SyncField
{
    private protected SyncField() { }

    /// <summary>None until its component hangs on an object.</summary>
    internal NetComponent? Owner { get; private set; }

    /// <summary>Its place in the mask of what has changed.</summary>
    internal ulong Bit { get; private set; }

    /// <summary>None in a template.</summary>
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

    /// <summary>Lets go of what was noted for sending.</summary>
    internal virtual void ForgetChange() { }

    /// <summary>For listeners to a change that has arrived: their failure is logged, and the reading goes on.</summary>
    private protected void Blame(Exception failure) => Owner!.World.Log.Exception(failure, Owner.ToString());
}
