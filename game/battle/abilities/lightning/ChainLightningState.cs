/*
 * Keeps the synced target of a lightning, which both sides can read but only the server can
 * change.
 */
namespace Vortane.Core.Battle.Shared;

/// <inheritdoc cref="IChainLightningState"/>
public sealed class ChainLightningState : ConfiguredObjectState<IChainLightning, ChainLightningConfig>, IChainLightningState
{
    private readonly SyncVar<uint> _targetUnitId = new();

    // Never written; it keeps its place on the wire.
    private readonly SyncVar<int> _hitsCount = new();

    public uint TargetUnitId
    {
        get => _targetUnitId.Value;
        // When CheckServer returns false, the old value stays and the setter returns normally.
        set
        {
            if (CheckServer())
                _targetUnitId.Value = value;
        }
    }

    public int HitsCount => _hitsCount.Value;
}
