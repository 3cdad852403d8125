namespace Vortane.Core.UI;

/// <summary>The colours of the player's own hero, of friends and of enemies.</summary>
public sealed class RelationsColorSettings : Asset
{
    [field: Authored] public Relation PlayerColors { get; init; }
    [field: Authored] public Relation TeammateColors { get; init; }
    [field: Authored] public Relation EnemyColors { get; init; }

    public struct Relation
    {
        [Authored] public Color Main;
        [Authored] public Color Dark;
    }
}
