namespace Vortane.Infrastructure;

/// <summary>
/// A lifetime: when its timer is over, it enables a <see cref="DestroyComponent"/>. Disabling it calls that off, and
/// enabling it again counts from zero, so it serves pooled objects too.
/// </summary>
public sealed class AutoDestroyComponent : Component
{
    // Unless they are set: the nearest ones on the object, below or above.
    [Authored] public TimerComponent? TimerComponent;
    [Authored] public DestroyComponent? DestroyComponent;

    [MemberNotNull(nameof(TimerComponent), nameof(DestroyComponent))]
    public void Init()
    {
        TimerComponent ??= Find<TimerComponent>();
        DestroyComponent ??= Find<DestroyComponent>();
        TimerComponent.Disable();
        DestroyComponent.Disable();
    }

    /// <summary>Counts from zero. A pooled object is taken into use with it: it may come from the pool or be made just now, and run already.</summary>
    public void Restart()
    {
        Disable();
        Enable();
    }

    protected override void WhenCreated() => Init();

    protected override void OnEnabled()
    {
        Init();
        TimerComponent.Elapsed.Add(DestroyComponent.Enable);
        TimerComponent.Enable();
    }

    protected override void OnDisabled()
    {
        Init();
        TimerComponent.Elapsed.Remove(DestroyComponent.Enable);
    }

    private T Find<T>() where T : class => this.GetComponentInHierarchy<T>()
        ?? throw new InvalidOperationException($"{this} needs a {typeof(T).Name} on its object, below or above.");
}
