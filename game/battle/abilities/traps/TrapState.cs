/*
 * Keeps the state of a trap: its greatest health, taken from the config, and the synced id of the
 * unit it holds, where 0 means none. A change of that id becomes lost and captured events, each
 * raised first for code and then for the scene.
 */
namespace Vortane.Core.Battle.Shared.Capturing;

/// <inheritdoc cref="ITrapState"/>
public sealed class TrapState : StandingObjectState<ITrap>, ITrapState
{
    private readonly SyncVar<uint> _capturedUnitId;

    [Authored] private SceneEvent _revived = new();
    [Authored] private SceneEvent<uint> _unitLost = new();
    [Authored] private SceneEvent<uint> _unitCaptured = new();

    public TrapState() => _capturedUnitId = new(OnCapturedUnitIdChanged);

    public event Action? Revived;
    public event ITrapState.UnitAction? UnitLost;
    public event ITrapState.UnitAction? UnitCaptured;

    public ITrap Trap => Object;

    [field: Authored] public TrapConfig Config { get; private set; } = null!;

    public uint CapturedUnitId
    {
        get => _capturedUnitId.Value;
        set
        {
            // The id changes only if this check passes; otherwise the assignment is dropped.
            if (CheckServer())
                NetworkHelper.ModifySyncVar(_capturedUnitId, value, OnCapturedUnitIdChanged);
        }
    }

    public override float MaxHealth => Config.Health;

    protected override void OnRevived()
    {
        Revived?.Invoke();
        _revived.Invoke();
    }

    private void OnCapturedUnitIdChanged(uint oldValue, uint newValue)
    {
        if (oldValue == newValue)
            return;
        // From 5 to 7, UnitLost(5) comes before UnitCaptured(7); from 5 to 0, only UnitLost(5) is
        // raised.
        if (oldValue != 0)
        {
            UnitLost?.Invoke(oldValue);
            _unitLost.Invoke(oldValue);
        }

        if (newValue == 0)
            return;
        UnitCaptured?.Invoke(newValue);
        _unitCaptured.Invoke(newValue);
    }
}
