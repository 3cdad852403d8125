namespace Vortane.Meta.Features.Common.Config;

/// <inheritdoc/>
public abstract class EntityConfig : ScriptableConfig, IEntityConfig, INormalised
{
    [field: Authored] public new Term Name { get; init; }

    [field: Authored] public Term Description { get; init; }

    [field: Authored] public EntityRarity Rarity { get; init; }

    [field: Authored] public EntityViewProvider Views { get; init; } = new();

    /// <summary>What an editor would do after each change. Overrides call the base first.</summary>
    public virtual void Normalise(string address) => Views.Validate(Id);
}
