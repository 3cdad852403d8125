namespace Vortane.Core.Features.Cards.Shared;

/// <summary>The texts of a card by stack level and card level.</summary>
public sealed class CardDescriptionConfigData
{
    [Authored] private List<StackDescription> _stacks = [];

    /// <summary>Empty where the table has no such stack.</summary>
    public Term GetDescription(int stackLevel, int level) => _stacks.ElementAtOrDefault(stackLevel - 1)?.GetDescription(level) ?? default;

    /// <summary>Shortens or extends the table to the given number of levels for each stack.</summary>
    internal void Fit(IReadOnlyList<int> levelsPerStack)
    {
        Fit(_stacks, levelsPerStack.Count);
        for (var i = 0; i < _stacks.Count; i++)
            _stacks[i].Fit(levelsPerStack[i]);
    }

    private static void Fit<T>(List<T> list, int count) where T : new()
    {
        if (list.Count > count)
            list.RemoveRange(count, list.Count - count);
        while (list.Count < count)
            list.Add(new());
    }

    public sealed class StackDescription
    {
        [Authored] private List<LevelDescription> _levels = [];

        internal Term GetDescription(int level) => _levels[level - 1].Description;

        internal void Fit(int count) => CardDescriptionConfigData.Fit(_levels, count);
    }

    public sealed class LevelDescription
    {
        [field: Authored] public Term Description { get; init; }
    }
}
