namespace Vortane.Core.Battle;

/// <summary>The base of configs that battles find by identifier and show with a name and a picture.</summary>
public abstract class EntityConfig : Asset, IConfig
{
    [field: Authored] public string Id { get; init; } = null!;

    [field: Authored] public new Term Name { get; init; }

    [field: Authored] public Sprite? Sprite { get; init; }

    public override string ToString() => Id ?? base.ToString();
}
