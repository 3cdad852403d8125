/*
 * Runs a pickup's collected phase through its own enabled state. Enabling it swaps the layout and
 * starts the timer, whose Elapsed enables the DestroyComponent. Init returns everything to the
 * uncollected state and comes first in each lifecycle method.
 */
namespace Vortane.Core;

/// <summary>Shows a pickup as collected for a while after it is enabled, and then removes it.</summary>
public sealed class CollectComponent : Component
{
    [Authored] public DestroyComponent? DestroyComponent;
    [Authored] public TimerComponent? DestroyTimerComponent;
    [Authored] public SceneObject[] CollectedLayoutObjects = [];
    [Authored] public SceneObject[] NotCollectedLayoutObjects = [];

    [MemberNotNull(nameof(DestroyComponent), nameof(DestroyTimerComponent))]
    public void Init()
    {
        // An assigned reference wins; otherwise the hierarchy is searched, and Find throws if it
        // has none.
        DestroyComponent ??= Find<DestroyComponent>();
        DestroyTimerComponent ??= Find<TimerComponent>();
        DestroyComponent.Disable();
        DestroyTimerComponent.Disable();
        SetCollectedLayout(false);
    }

    public void SetCollectedLayout(bool enabled)
    {
        foreach (var shown in CollectedLayoutObjects)
            shown.Active = enabled;
        foreach (var hidden in NotCollectedLayoutObjects)
            hidden.Active = !enabled;
    }

    protected override void WhenCreated() => Init();

    protected override void OnEnabled()
    {
        Init();
        // Removing before adding keeps a single subscription, however often this is enabled.
        DestroyTimerComponent.Elapsed.Remove(DestroyComponent.Enable);
        DestroyTimerComponent.Elapsed.Add(DestroyComponent.Enable);
        SetCollectedLayout(true);
        DestroyTimerComponent.Enable();
    }

    protected override void OnDisabled()
    {
        // Also stops the timer, so disabling this before it elapses cancels the removal.
        Init();
        DestroyTimerComponent.Elapsed.Remove(DestroyComponent.Enable);
    }

    private T Find<T>() where T : class => this.GetComponentInHierarchy<T>()
        ?? throw new InvalidOperationException($"{this} needs a {typeof(T).Name} on its object, below or above.");
}
