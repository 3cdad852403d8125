namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// On the server: a player's next actions, which have arrived while the last one still runs here. On the player's own machine,
/// that one is over or has not begun.
/// </summary>
internal sealed class EarlyActions
{
    /// <summary>More than a player can begin during a short interruption of the line. They all arrive at its end.</summary>
    private const int Most = 30;

    private readonly Queue<(Func<bool> CanBegin, Action Begin)> _waiting = new();

    public bool IsEmpty => _waiting.Count == 0;

    /// <summary>Actions that wait for the same keep their order.</summary>
    public void DoWhen(Func<bool> canBegin, Action begin)
    {
        if (IsEmpty && canBegin())
            begin();
        else if (_waiting.Count < Most)
            _waiting.Enqueue((canBegin, begin));
    }

    /// <summary>Called in each step: starts those that no longer have to wait.</summary>
    public void Step()
    {
        for (var left = _waiting.Count; left > 0; left--)
        {
            var next = _waiting.Dequeue();
            if (next.CanBegin())
                next.Begin();
            else
                _waiting.Enqueue(next);
        }
    }
}
