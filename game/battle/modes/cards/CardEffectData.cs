namespace Vortane.Core.Features.Cards.Shared;

/// <summary>One action, as strong as the level of its card.</summary>
public sealed class CardEffectData : INormalised
{
    [Authored] private CardEffectAction[] _actionPerLevel = [];

    public IReadOnlyList<CardEffectAction> ActionPerLevel
    {
        init => _actionPerLevel = [.. value];
    }

    public int LevelsCount => _actionPerLevel.Length;

    public CardEffectAction GetAction(int level) => _actionPerLevel[level - 1];

    void INormalised.Normalise(string address)
    {
        // An editor would silently replace an action of another kind by an empty one. This reports it.
        if (_actionPerLevel.Select(action => action?.GetType()).Distinct().Skip(1).Any())
            throw new InvalidOperationException("mixes kinds of actions. All levels of one effect do the same, only more of it.");
    }
}
