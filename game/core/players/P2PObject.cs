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

    /// <summary>0 when unset.</summary>
    public virtual uint HostId => _hostIdId.Value;

    /// <summary>0 when unset.</summary>
    public virtual uint TargetId => _targetId.Value;

    public virtual NetObject Identity => NetObject;

    /// <summary>Raised when the identifiers are set; on a host once more for each that changes.</summary>
    [field: Authored] public virtual SceneEvent Updated { get; set; } = new();

    /// <summary>For the server.</summary>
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
