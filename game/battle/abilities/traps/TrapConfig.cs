namespace Vortane.Core.Battle.Shared.Capturing;

/// <summary>How much damage a trap withstands. Each template of a trap has such a config.</summary>
public sealed class TrapConfig : Asset, INormalised
{
    [field: Authored] public float Health { get; init; }

    [field: Authored] public HpAutoLossConfig HpAutoLoss { get; init; } = new();

    void INormalised.Normalise(string address)
    {
        if (Health <= 0)
            throw new InvalidOperationException("needs a health above 0, or nobody can free who is caught.");
    }
}
