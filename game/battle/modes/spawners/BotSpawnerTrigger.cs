/*
 * Passes a call of Trigger on to the listeners of Triggered; unless it is reusable, further calls
 * are ignored until Reset.
 */
namespace Vortane.Core.Features.BotSpawn.Obsolete;

/// <summary>A trigger that works once, or each time.</summary>
public sealed class BotSpawnerTrigger : SceneComponent
{
    [field: Authored] public bool IsReusable { get; private set; }

    public bool IsUsed { get; private set; }

    [field: Authored] public SceneEvent Triggered { get; private set; } = new();

    [Callable]
    public void Trigger()
    {
        if (IsUsed && !IsReusable)
            return;
        // Set before the event, so that a listener that calls Trigger again cannot set off a
        // single-use trigger twice.
        IsUsed = true;
        Triggered.Invoke();
    }

    [Callable]
    public void Reset() => IsUsed = false;
}
