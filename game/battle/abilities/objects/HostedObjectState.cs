/*
 * Adds the synced network id of the host to a configured state and announces each change of it.
 */
namespace Vortane.Core.Battle.Shared;

/// <summary>The state of an object that belongs to a unit.</summary>
public abstract class HostedObjectState<TObject, TConfig> : ConfiguredObjectState<TObject, TConfig> where TObject : class where TConfig : ScriptableConfig
{
    private readonly SyncVar<uint> _hostUnitId;

    /// <summary>
    /// Separate from the config's callback: a new host raises only HostUnitIdChanged, and a new
    /// config only ConfigChanged. Writing the same id again, such as 7 over 7, raises neither.
    /// </summary>
    protected HostedObjectState() => _hostUnitId = new(RaiseIfChanged);

    public event Action? HostUnitIdChanged;

    /// <summary>Written by the server; 0 for none.</summary>
    public uint HostUnitId
    {
        get => _hostUnitId.Value;
        set
        {
            if (CheckServer())
                NetworkHelper.ModifySyncVar(_hostUnitId, value, RaiseIfChanged);
        }
    }

    protected virtual void OnHostUnitIdChanged() => HostUnitIdChanged?.Invoke();

    private void RaiseIfChanged(uint oldValue, uint newValue)
    {
        if (oldValue != newValue)
            OnHostUnitIdChanged();
    }
}
