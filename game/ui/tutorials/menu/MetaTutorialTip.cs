namespace Vortane.Core;

/// <summary>What a lesson of the menu shows: one control, alone in the light, with an arrow at it.</summary>
/// <param name="FindTarget">Asked anew when the control has gone, as lists take theirs back.</param>
/// <param name="ArrowPivot">The point of the control, 0 to 1 from its lower left.</param>
/// <param name="IsDone">The player has done it.</param>
public sealed record MetaTutorialTip(Func<SceneComponent?> FindTarget, Vector2 ArrowPivot, Func<bool> IsDone)
{
    public string Text { get; init; } = "";

    /// <summary>What is lifted into the light, where it is more than the control.</summary>
    public Func<SceneComponent?>? FindLifted { get; init; }

    /// <summary>Done under the veil, before the arrow comes.</summary>
    public Func<CancellationToken, Task>? Prepare { get; init; }

    /// <summary>Takes back what was prepared.</summary>
    public Action? Finish { get; init; }

    /// <summary>The next tip follows on another screen: the veil stays in between.</summary>
    public bool KeepsFade { get; init; }
}
