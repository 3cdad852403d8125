namespace Vortane.Core.Battle.Shared.Capturing;

/// <summary>How much damage a trap withstands. Each template of a trap has such a config.</summary>
public sealed class TrapConfig : Asset
{
    [field: Authored] public float Health { get; init; }

    [field: Authored] public HpAutoLossConfig HpAutoLoss { get; init; } = new();
}
