/*
 * Holds a totem's config and host unit id in sync variables, each with a change hook. The hook
 * drops a change to an equal value, then raises the code event and after it the authored scene
 * event. Maximum health is read from the config, not stored.
 */
namespace Vortane.Core.Battle.Shared;

/// <inheritdoc cref="ITotemState"/>
public sealed class TotemState : StandingObjectState<ITotem>, ITotemState
{
    private readonly SyncVar<uint> _hostUnitId;
    private readonly SyncVar<TotemConfig?> _config;

    [Authored] private SceneEvent _configChanged = new();
    [Authored] private SceneEvent _hostUnitIdChanged = new();

    public TotemState()
    {
        _hostUnitId = new(OnHostUnitIdChanged);
        _config = new(OnConfigChanged);
    }

    public event Action? ConfigChanged;
    public event Action? HostUnitIdChanged;

    public ITotem Totem => Object;

    public uint HostUnitId
    {
        get => _hostUnitId.Value;
        set
        {
            // Where this check fails, the assignment has no effect.
            if (CheckServer())
                NetworkHelper.ModifySyncVar(_hostUnitId, value, OnHostUnitIdChanged);
        }
    }

    public TotemConfig? Config
    {
        get => _config.Value;
        set
        {
            if (CheckServer())
                NetworkHelper.ModifyObjectSyncVar(_config, value, OnConfigChanged);
        }
    }

    /// <summary>
    /// 0 as long as no config is set.
    /// </summary>
    public override float MaxHealth => Config?.Health ?? 0;

    /// <summary>
    /// Health above the maximum counts as full too, such as 120 with a maximum of 100.
    /// </summary>
    public override bool IsHealthFull => base.IsHealthFull || Health > MaxHealth;

    private void OnHostUnitIdChanged(uint oldValue, uint newValue)
    {
        if (oldValue == newValue)
            return;
        HostUnitIdChanged?.Invoke();
        _hostUnitIdChanged.Invoke();
    }

    private void OnConfigChanged(TotemConfig? oldValue, TotemConfig? newValue)
    {
        if (oldValue == newValue)
            return;
        ConfigChanged?.Invoke();
        _configChanged.Invoke();
    }
}
