namespace Vortane.Core.Battle.Shared.Capturing;

/// <summary>How much a trap stands. Each template of a trap names one.</summary>
public sealed class TrapConfig : Asset
{
    [field: Authored] public float Health { get; init; }

    [field: Authored] public HpAutoLossConfig HpAutoLoss { get; init; } = new();
}
