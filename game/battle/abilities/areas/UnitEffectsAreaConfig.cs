namespace Vortane.Core.Battle.Shared;

/// <summary>An area that keeps the units inside it under effects.</summary>
public sealed class UnitEffectsAreaConfig : ScriptableConfig, IEntity, INormalised
{
    [field: Authored] public UnitEffectsArea Template { get; init; } = null!;

    /// <summary>Seconds.</summary>
    [field: Authored] public float Duration { get; init; }

    /// <summary>Whether it moves with its owner, and ends when the owner does.</summary>
    [field: Authored] public bool FollowHostUnit { get; init; }

    /// <summary>A unit gets the effects of the first filter that it passes.</summary>
    [field: Authored] public UnitEffectsFilterData[] EffectsFilters { get; init; } = [];

    EntityType IEntity.Type => EntityType.UnitEffectsArea;

    void INormalised.Normalise(string address)
    {
        if (Duration <= 0)
            throw new InvalidOperationException("needs a duration above 0.");
    }
}
