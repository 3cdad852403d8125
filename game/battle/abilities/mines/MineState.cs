namespace Vortane.Core.Battle.Shared;

/// <inheritdoc cref="IMineState"/>
public sealed class MineState : BattleObjectState<IMine>, IMineState, IDamageReceiverState
{
    private readonly SyncVar<MineConfig?> _config;
    private readonly SyncVar<uint> _hostUnitId;

    [Authored] private SceneEvent _configChanged = new();
    [Authored] private SceneEvent _hostUnitIdChanged = new();

    public MineState()
    {
        _config = new(OnConfigChanged);
        _hostUnitId = new(OnHostUnitIdChanged);
    }

    public event Action? ConfigChanged;
    public event Action? HostUnitIdChanged;

    event IReadOnlyHealth.Changed? IReadOnlyHealth.HealthChanged { add { } remove { } }
    event IReadOnlyHealth.Changed? IReadOnlyHealth.MaxHealthChanged { add { } remove { } }

    public IMine Mine => Object;

    public MineConfig? Config
    {
        get => _config.Value;
        set
        {
            if (CheckServer())
                NetworkHelper.ModifyObjectSyncVar(_config.Value, value, now => _config.Value = now, OnConfigChanged);
        }
    }

    public uint HostUnitId
    {
        get => _hostUnitId.Value;
        set
        {
            if (CheckServer())
                NetworkHelper.ModifySyncVar(_hostUnitId.Value, value, now => _hostUnitId.Value = now, OnHostUnitIdChanged);
        }
    }

    float IDamageReceiverState.BodyRadius => 0;
    float IDamageReceiverState.Defense => 0;
    bool IDamageReceiverState.IsInvincible => false;
    float IHealth.Health { get; set; }
    float IReadOnlyHealth.Health => 0;
    float IReadOnlyHealth.MaxHealth => 0;
    bool IReadOnlyHealth.IsDead => false;
    bool IReadOnlyHealth.IsHealthFull => false;

    private void OnConfigChanged(MineConfig? oldValue, MineConfig? newValue)
    {
        if (oldValue == newValue)
            return;
        ConfigChanged?.Invoke();
        _configChanged.Invoke();
    }

    private void OnHostUnitIdChanged(uint oldValue, uint newValue)
    {
        if (oldValue == newValue)
            return;
        HostUnitIdChanged?.Invoke();
        _hostUnitIdChanged.Invoke();
    }
}
