namespace Vortane.Infrastructure;

/// <summary>
/// Marks a networked object that concerns one player only, such as loot: whose unit it comes from and which player it
/// is for.
/// </summary>
public class P2PObject : NetComponent
{
    private readonly SyncVar<uint> _hostIdId;
    private readonly SyncVar<uint> _targetId;

    public P2PObject()
    {
        _hostIdId = new(SyncHook);
        _targetId = new(SyncHook);
    }

    /// <summary>The network id of the unit that it comes from; 0 if unset.</summary>
    public virtual uint HostId => _hostIdId.Value;

    /// <summary>The network id of the hero whose player it is for; 0 if unset.</summary>
    public virtual uint TargetId => _targetId.Value;

    public virtual NetObject Identity => NetObject;

    /// <summary>Raised when the identifiers are set; on a host once more for each that changes.</summary>
    [field: Authored] public virtual SceneEvent Updated { get; set; } = new();

    /// <summary>Only call it on the server.</summary>
    public void SetData(uint hostId, uint targetId)
    {
        _hostIdId.Value = hostId;
        _targetId.Value = targetId;
        Updated.Invoke();
    }

    public virtual void Reset() => SetData(0, 0);

    private void SyncHook(uint oldValue, uint newValue)
    {
        if (oldValue != newValue)
            Updated.Invoke();
    }
}
