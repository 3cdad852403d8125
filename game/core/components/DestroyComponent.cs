namespace Vortane.Infrastructure;

/// <summary>
/// Destroys an object as soon as the component is enabled, or only raises an event, for objects that go back to a pool.
/// </summary>
public sealed class DestroyComponent : Component
{
    /// <summary>The component's own object unless it is set.</summary>
    [Authored] public SceneObject? DestroyingObject;

    [Authored] public DestroyPolicy Policy = DestroyPolicy.DestroyObject;

    /// <summary>Raised before the object is destroyed, and only where the policy says so.</summary>
    [Authored] public SceneEvent Destroyed = new();

    [Flags]
    public enum DestroyPolicy
    {
        None = 0,
        DestroyObject = 1,
        SendEvent = 2,
    }

    // An editor shows the event only then.
    public bool ShowInspectorEvent => Policy.HasFlag(DestroyPolicy.SendEvent);

    public bool IsPropertyBlocked => false;

    protected override void OnEnabled()
    {
        if (Policy.HasFlag(DestroyPolicy.SendEvent))
            Destroyed.Invoke();
        if (Policy.HasFlag(DestroyPolicy.DestroyObject))
            (DestroyingObject ?? SceneObject).Destroy();
    }
}
