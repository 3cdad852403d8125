namespace Vortane.Core.Features.Cards.Shared;

/// <summary>
/// A bonus that a unit gets for the rest of a battle. Taken again, a stackable card rises to its next stack; its level
/// is fixed from the start. Both count from 1.
/// </summary>
public sealed class CardConfig : Vortane.Core.Battle.EntityConfig, INormalised
{
    [Authored] private CardDescriptionConfigData _descriptionData = new();
    [Authored] private List<CardStackConfigData> _stacks = [];

    [field: Authored] public CardRarity Rarity { get; init; }

    [field: Authored] public bool IsStackable { get; init; }

    public IReadOnlyList<CardStackConfigData> Stacks
    {
        init => _stacks = [.. value];
    }

    public int MaxStackLevel => _stacks.Count;

    public IReadOnlyList<CardEffectData> GetEffects(int stackLevel) =>
        stackLevel >= 1 && stackLevel <= MaxStackLevel ? _stacks[stackLevel - 1].Effects : [];

    public Term GetDescription(int stackLevel, int level) => _descriptionData.GetDescription(stackLevel, level);

    void INormalised.Normalise(string address) => Tidy();

    /// <summary>A card that does not stack has one stack at most, and every stack has a description for each level.</summary>
    internal void Tidy()
    {
        if (!IsStackable && _stacks.Count > 1)
            _stacks.RemoveRange(1, _stacks.Count - 1);
        _descriptionData.Fit([.. _stacks.Select(stack => stack.Effects.Select(effect => effect.LevelsCount).DefaultIfEmpty().Max())]);
    }
}
