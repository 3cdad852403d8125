namespace Engine;

/// <summary>
/// The base class of all components of a <see cref="SceneObject"/>. Override only the hooks that are needed; the others
/// are never called. A component is first filled with its authored values, then injected, created, enabled and started.
/// </summary>
public abstract class SceneComponent : ISceneThing
{
    /// <summary>The names of the hooks, to find out which ones a type overrides.</summary>
    internal static readonly (string Method, Hooks Hook)[] HookNames =
    [
        (nameof(WhenCreated), Hooks.Created),
        (nameof(WhenEnabled), Hooks.Enabled),
        (nameof(WhenStarted), Hooks.Started),
        (nameof(FixedStep), Hooks.FixedStep),
        (nameof(Frame), Hooks.Frame),
        (nameof(LateFrame), Hooks.LateFrame),
        (nameof(WhenDisabled), Hooks.Disabled),
        (nameof(WhenDestroyed), Hooks.Destroyed),
    ];

    internal readonly Hooks Overridden;

    /// <summary>Its indices in the lists of the loop, or -1.</summary>
    internal int FixedPlace = -1, FramePlace = -1, LatePlace = -1;

    internal bool IsCreated, IsOn, IsStarted, OwesStart, IsDoomed, WasInjected;
    private bool _switchedOn = true;
    private bool _hasEnded;
    private CancellationTokenSource? _lifetime;

    protected SceneComponent() => Overridden = HookPlan.Of(GetType());

    public SceneObject SceneObject { get; internal set; } = null!;

    public World World => SceneObject.World;

    public Transform Transform => SceneObject.Transform;

    /// <summary>The component's own flag. The component only works while its object is active in the scene, too.</summary>
    public bool SwitchedOn
    {
        get => _switchedOn;
        [Callable]
        set
        {
            if (_switchedOn == value)
                return;
            _switchedOn = value;
            if (SceneObject is null)
                return;
            SceneObject.Transform.TreeChanged();
            if (!value)
                TurnOff();
            else if (SceneObject.IsLive)
                TurnOn();
        }
    }

    /// <summary>Switched on, and its object is active in the scene.</summary>
    public bool IsWorking => IsOn;

    public bool IsGone { get; internal set; }

    /// <summary>Cancelled when the component is destroyed.</summary>
    public CancellationToken Lifetime
    {
        get
        {
            if (IsGone)
                return new CancellationToken(canceled: true);
            return (_lifetime ??= new CancellationTokenSource()).Token;
        }
    }

    public T? Get<T>() where T : class => SceneObject.Get<T>();
    public T? GetBelow<T>(bool inactive = false) where T : class => SceneObject.GetBelow<T>(inactive);
    public List<T> GetAllBelow<T>(bool inactive = false) where T : class => SceneObject.GetAllBelow<T>(inactive);
    public T? GetAbove<T>(bool inactive = false) where T : class => SceneObject.GetAbove<T>(inactive);

    /// <summary>
    /// Called once, when the object is active in the scene for the first time, even if the component is switched off.
    /// </summary>
    protected virtual void WhenCreated() { }

    /// <summary>
    /// Called each time the component begins to work, within the call that switches it on or activates its object.
    /// </summary>
    protected virtual void WhenEnabled() { }

    /// <summary>
    /// Called once, before the first step, frame or trigger report, but never within the call that enables the
    /// component.
    /// </summary>
    protected virtual void WhenStarted() { }

    protected virtual void FixedStep() { }
    protected virtual void Frame() { }
    protected virtual void LateFrame() { }

    /// <summary>The counterpart of <see cref="WhenEnabled"/>.</summary>
    protected virtual void WhenDisabled() { }

    /// <summary>Called once, when the component is removed; for an injected component even if it was never active.</summary>
    protected virtual void WhenDestroyed() { }

    /// <summary>Called when the component has been added to its object, before everything else.</summary>
    internal virtual void WhenAttached() { }

    /// <summary>Called when the whole copied tree is complete, with its authored values.</summary>
    internal virtual void WhenTreeStands() { }

    internal void SetFlagSilently(bool on) => _switchedOn = on;

    internal void Create()
    {
        if (IsCreated)
            return;
        IsCreated = true;
        if ((Overridden & Hooks.Created) != 0)
            Guarded(Hooks.Created);
    }

    internal void TurnOn()
    {
        if (IsOn || !SwitchedOn || !IsCreated || _hasEnded)
            return;
        IsOn = true;
        World.Loop.Add(this);
        if ((Overridden & Hooks.Enabled) != 0)
            Guarded(Hooks.Enabled);
    }

    internal void TurnOff()
    {
        if (!IsOn)
            return;
        IsOn = false;
        World.Loop.Remove(this);
        if ((Overridden & Hooks.Disabled) != 0)
            Guarded(Hooks.Disabled);
    }

    internal void End()
    {
        if (_hasEnded)
            return;
        _hasEnded = true;
        TurnOff();
        if ((Overridden & Hooks.Destroyed) != 0 && (IsCreated || WasInjected))
            Guarded(Hooks.Destroyed);
    }

    internal void EndLifetime()
    {
        _lifetime?.CancelFor(SceneObject);
    }

    /// <summary>Runs a hook. An exception is logged with the object's path, and everything else continues.</summary>
    internal void Guarded(Hooks hook)
    {
        try
        {
            switch (hook)
            {
                case Hooks.Created: WhenCreated(); break;
                case Hooks.Enabled: WhenEnabled(); break;
                case Hooks.Started: WhenStarted(); break;
                case Hooks.FixedStep: FixedStep(); break;
                case Hooks.Frame: Frame(); break;
                case Hooks.LateFrame: LateFrame(); break;
                case Hooks.Disabled: WhenDisabled(); break;
                case Hooks.Destroyed: WhenDestroyed(); break;
            }
        }
        catch (Exception failure)
        {
            World.Log.Exception(failure, $"{SceneObject.Path}:{GetType().Name}.{hook}");
        }
    }

    public override string ToString() => SceneObject is null ? GetType().Name : $"{SceneObject.Path}:{GetType().Name}";
}
