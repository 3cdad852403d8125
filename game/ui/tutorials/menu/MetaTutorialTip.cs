namespace Vortane.Core;

/// <summary>A tip in a lesson of the menu: one highlighted control with an arrow.</summary>
/// <param name="FindTarget">Called again when the control has disappeared, because lists reuse theirs.</param>
/// <param name="ArrowPivot">The point of the control, 0 to 1 from its lower left.</param>
/// <param name="IsDone">Whether the player has done what the tip asks for.</param>
public sealed record MetaTutorialTip(Func<SceneComponent?> FindTarget, Vector2 ArrowPivot, Func<bool> IsDone)
{
    public string Text { get; init; } = "";

    /// <summary>The object to highlight, if it is more than the control itself.</summary>
    public Func<SceneComponent?>? FindLifted { get; init; }

    /// <summary>Runs under the overlay, before the arrow appears.</summary>
    public Func<CancellationToken, Task>? Prepare { get; init; }

    /// <summary>Undoes the preparation.</summary>
    public Action? Finish { get; init; }

    /// <summary>Whether the overlay stays until the next tip, because that one is on another screen.</summary>
    public bool KeepsFade { get; init; }
}
