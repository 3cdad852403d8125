namespace Engine;

/// <summary>
/// One running peer: a client, a server or a host, with all that belongs to it. Several worlds live side by
/// side in one process and know nothing of each other. <see cref="Tick"/> is all there is to running one.
/// </summary>
public sealed class World : IDisposable
{
    /// <summary>How long a quit waits for the shutdown to run through.</summary>
    private const double LongestQuit = 5;

    [ThreadStatic] private static World? _current;

    private readonly Dictionary<Type, object> _slots = [];
    private readonly List<Task> _heldBy = [];
    private readonly LoopContext _context;
    private bool _isTicking;
    private double _quitAt;

    public World(WorldSettings? settings = null)
    {
        settings ??= new WorldSettings();
        _context = new LoopContext(this);
        Log = settings.Log ?? new Log();
        Clock = new Clock(settings.UtcNow, settings.StartUtc);
        Random = new RandomSource(settings.Seed ?? Environment.TickCount);
        Device = settings.Device ?? new TestDevice();
        Saved = settings.Saved ?? SavedValues.InMemory();
        Content = settings.Content ?? new Content();
        Waits = new WaitList(this);
        Loop = new HookLoop();
        Scenes = new Scenes(this);
        Tweens = new Tweens(this);
        Physics = new Physics(this);
        Paths = new Paths(this);
        Network = new WorldNetwork(this, settings.Net ?? new UdpNet());
        Input = new Input(this);
        Canvases = new Canvases(this);
        Pointers = new Pointers(this);
        Texts = new Texts(this);
        Container = new Container();
        Container.Bind<World>().ToInstance(this);
        Container.Bind<Log>().ToInstance(Log);
        Container.Bind<IDevice>().ToInstance(Device);
        Container.Bind<SavedValues>().ToInstance(Saved);
        Container.Bind<Web>().ToMethod(_ => settings.Web ?? Web.Unreachable());
    }

    /// <summary>
    /// The world whose code runs right now. It serves the few operations that are static by name; everything
    /// else has a world of its own to ask.
    /// </summary>
    public static World Current => _current ?? throw new InvalidOperationException(
        "No world is running on this thread. Code outside a tick enters one first: using (world.Enter()) …");

    /// <summary>For what works without a world too: on worker threads and while content is read there is none.</summary>
    public static World? CurrentOrNull => _current;

    public Log Log { get; }
    public Clock Clock { get; }
    public RandomSource Random { get; }
    public IDevice Device { get; }
    public SavedValues Saved { get; }
    public Content Content { get; }
    public Scenes Scenes { get; }
    public Tweens Tweens { get; }
    public Physics Physics { get; }
    public Paths Paths { get; }
    public WorldNetwork Network { get; }
    public Input Input { get; }
    public Canvases Canvases { get; }
    public Pointers Pointers { get; }
    public Texts Texts { get; }
    public Visuals Visuals { get; } = new();
    public Cameras Cameras { get; } = new();
    public Mixer Mixer { get; } = new();
    public List<ScreenLabel> Labels { get; } = [];

    /// <summary>
    /// Random numbers for what is only looked at. They are kept apart from <see cref="Random"/>, which decides battles.
    /// </summary>
    public RandomSource Sparks { get; } = new(0);
    public Container Container { get; }

    public bool IsQuitting { get; private set; }

    /// <summary>True when the world is over; the program may end.</summary>
    public bool HasEnded { get; private set; }

    /// <summary>Raised once when the world begins to quit, in order of subscription.</summary>
    public event Action? Quitting;

    /// <summary>Raised in each tick when all is ready to be drawn.</summary>
    public event Action? Drawing;

    internal WaitList Waits { get; }
    internal HookLoop Loop { get; }
    internal MotionStage Motion { get; } = new();
    internal ParticleStage Particles { get; } = new();

    /// <summary>The world's replacement for static state: one object of each type, made on first use.</summary>
    public T Slot<T>() where T : class, new()
    {
        if (!_slots.TryGetValue(typeof(T), out var value))
            _slots[typeof(T)] = value = new T();
        return (T)value;
    }

    /// <summary>Makes this world the current one until the result is disposed.</summary>
    public Entered Enter() => new(this);

    /// <summary>
    /// Begins: the project's scene first, whose installers fill <see cref="Container"/> and which survives every
    /// load, then the first scene, then the entry of the game.
    /// </summary>
    public void Start(SceneAsset? project = null, SceneAsset? first = null, Action? entry = null)
    {
        using var entered = Enter();
        if (project is not null)
        {
            var scene = Scenes.Stand(project, SceneLoad.Additive, setActive: false);
            if (scene.IsAsleep)
                Scenes.Single<CompositionRoot>().Install(Container);
            // What installers and hooks have made at the root stays too.
            while (scene.Roots.Count > 0)
                Scenes.KeepThroughLoads(scene.Roots[0]);
            Scenes.Unload(scene);
        }

        if (first is not null)
            Scenes.Stand(first);
        entry?.Invoke();
    }

    /// <summary>Moves the world on. Real time in a window, simulated time in a test.</summary>
    public void Tick(float seconds)
    {
        if (HasEnded)
            return;
        if (_isTicking)
            throw new InvalidOperationException("A world can't tick inside its own tick. Code that runs in it waits for the next one: await Wait.NextFrame().");
        using var entered = Enter();
        _isTicking = true;
        try
        {
            RunFrame(seconds);
        }
        finally
        {
            _isTicking = false;
        }

        if (IsQuitting && (Clock.RealNow > _quitAt + LongestQuit || _heldBy.TrueForAll(task => task.IsCompleted)))
            End();
    }

    private void RunFrame(float seconds)
    {
        Clock.StartFrame(seconds);
        Labels.Clear();
        Canvases.FollowScreen();
        Pointers.Dispatch();
        Input.Evaluate();
        Network.Receive();
        Paths.Refresh();
        while (Clock.NextStep())
        {
            Physics.BeginStep();
            Loop.StartOwed();
            Loop.FixedStep();
            Loop.StartOwed();
            Physics.Step(Clock.Delta);
        }

        Physics.ShowBetweenSteps(Clock.StepPart);
        Loop.StartOwed();
        Loop.Frame();
        Container.TickAll(Log);
        _context.Run();
        Waits.ResumeDue();
        Tweens.Step();
        Motion.Step(Clock.Delta);
        Particles.Step(Clock.Delta);
        Loop.StartOwed();
        Loop.LateFrame();
        Scenes.RemoveDoomed();
        Network.Send();
        if (Drawing is not null)
        {
            Canvases.Prepare();
            Drawing();
        }

        Waits.ResumeEndOfFrame();
        Saved.Tick(Clock.RealNow);
    }

    /// <summary>Lets the world end: keep ticking until <see cref="HasEnded"/>.</summary>
    public void Quit()
    {
        if (IsQuitting)
            return;
        using var entered = Enter();
        IsQuitting = true;
        _quitAt = Clock.RealNow;
        Quitting.Tell();
    }

    /// <summary>Work that has to be through before the world ends, such as leaving the present state.</summary>
    public void HoldQuitFor(Task task) => _heldBy.Add(task);

    /// <summary>Quits and ticks to the end.</summary>
    public void Dispose()
    {
        Quit();
        while (!HasEnded)
            Tick(1 / 60f);
    }

    /// <summary>
    /// Scenes end before the container, so that their last hooks still have services; what both
    /// have changed is saved last.
    /// </summary>
    private void End()
    {
        HasEnded = true;
        Network.Stop();
        Scenes.Clear();
        Container.Dispose();
        Physics.Dispose();
        Saved.Save();
    }

    /// <summary>While it lasts, its world is the current one of the thread.</summary>
    public readonly struct Entered : IDisposable
    {
        private readonly World? _before;
        private readonly SynchronizationContext? _contextBefore;

        internal Entered(World world)
        {
            _before = _current;
            _contextBefore = SynchronizationContext.Current;
            _current = world;
            SynchronizationContext.SetSynchronizationContext(world._context);
        }

        public void Dispose()
        {
            _current = _before;
            SynchronizationContext.SetSynchronizationContext(_contextBefore);
        }
    }
}
