namespace Vortane.Infrastructure;

/// <summary>
/// A lifetime: when its timer is over, it enables a <see cref="DestroyComponent"/>. Disabling it calls that off, and
/// enabling it again counts from zero, so it serves pooled objects too.
/// </summary>
public sealed class AutoDestroyComponent : Component
{
    // Unless they are set, the nearest ones are used: on the object, below or above.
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

    /// <summary>
    /// Counts from zero. Call it when a pooled object is taken into use: a new copy has started its timer already, a
    /// reused one has not.
    /// </summary>
    public void Restart()
    {
        Disable();
        Enable();
    }

    protected override void WhenCreated() => Init();

    protected override void OnEnabled()
    {
        Init();
        // An object that is enabled while it is inactive becomes enabled once more when it is activated.
        TimerComponent.Elapsed.Remove(DestroyComponent.Enable);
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
