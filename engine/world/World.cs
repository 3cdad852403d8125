using System.Diagnostics;

namespace Engine;

/// <summary>
/// A running client, server or host, with everything that belongs to it. Several worlds can run in one process without
/// affecting each other. To run a world, call <see cref="Tick"/> repeatedly.
/// </summary>
public sealed class World : IDisposable
{
    /// <summary>The longest time, in seconds, that quitting waits for the work in <see cref="HoldQuitFor"/>.</summary>
    private const double LongestQuit = 5;

    /// <summary>The time, in seconds, after which <see cref="ResumeReady"/> leaves the rest to the next frame.</summary>
    private const double LongestResuming = 0.01;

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
        var seed = settings.Seed ?? Environment.TickCount;
        (Random, Sparks) = (new RandomSource(seed), new RandomSource(seed));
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

    /// <summary>The world whose code is running. Only a few static methods need it; everything else knows its world.</summary>
    public static World Current => _current ?? throw new InvalidOperationException(
        "No world is running on this thread. Code outside a tick enters one first: using (world.Enter()) …");

    /// <summary>Null on worker threads and while content is read, for code that also works there.</summary>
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

    /// <summary>Random numbers for effects. They are separate from <see cref="Random"/>, which decides battles.</summary>
    public RandomSource Sparks { get; }
    public Container Container { get; }

    public bool IsQuitting { get; private set; }

    /// <summary>True when the world has ended, so the program can exit.</summary>
    public bool HasEnded { get; private set; }

    /// <summary>Raised once, when the world begins to quit.</summary>
    public event Action? Quitting;

    /// <summary>Raised in each tick when everything is ready to be drawn.</summary>
    public event Action? Drawing;

    internal WaitList Waits { get; }
    internal HookLoop Loop { get; }
    internal MotionStage Motion { get; } = new();
    internal ParticleStage Particles { get; } = new();

    /// <summary>Replaces static fields: the world has one object of each type, created on first use.</summary>
    public T Slot<T>() where T : class, new()
    {
        if (!_slots.TryGetValue(typeof(T), out var value))
            _slots[typeof(T)] = value = new T();
        return (T)value;
    }

    /// <summary>Makes this world the current one until the result is disposed.</summary>
    public Entered Enter() => new(this);

    /// <summary>
    /// Starts the world: first the project's scene, whose installers fill <see cref="Container"/> and which survives
    /// every load, then the first scene, then the entry point of the game.
    /// </summary>
    public void Start(SceneAsset? project = null, SceneAsset? first = null, Action? entry = null)
    {
        using var entered = Enter();
        if (project is not null)
        {
            var scene = Scenes.Create(project, SceneLoad.Additive, setActive: false);
            if (scene.IsAsleep)
                Scenes.Single<CompositionRoot>().Install(Container);
            // Roots that installers and hooks have created are kept, too.
            while (scene.Roots.Count > 0)
                Scenes.KeepThroughLoads(scene.Roots[0]);
            Scenes.Unload(scene);
        }

        if (first is not null)
            Scenes.Create(first);
        entry?.Invoke();
    }

    /// <summary>Advances the world by some seconds: real time in a window, simulated time in a test.</summary>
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

    /// <summary>
    /// Between two ticks: resumes the asynchronous methods whose work on other threads is done. The way to the menu has
    /// dozens of such steps, and each would have to wait for the next frame.
    /// </summary>
    public void ResumeReady()
    {
        if (HasEnded)
            return;
        using var entered = Enter();
        var start = Stopwatch.GetTimestamp();
        while (_context.HasReady && Stopwatch.GetElapsedTime(start).TotalSeconds < LongestResuming)
        {
            _context.Run();
            // The next step is often ready within a moment.
            _context.AwaitReady();
        }

        // Input and messages, with which the next tick begins, only reach what has started.
        Loop.StartOwed();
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

    /// <summary>Begins to end the world. Keep calling <see cref="Tick"/> until <see cref="HasEnded"/>.</summary>
    public void Quit()
    {
        if (IsQuitting)
            return;
        using var entered = Enter();
        IsQuitting = true;
        _quitAt = Clock.RealNow;
        Quitting.Raise();
    }

    /// <summary>Delays the end of the world until some work is done, such as leaving the current state.</summary>
    public void HoldQuitFor(Task task) => _heldBy.Add(task);

    /// <summary>Quits, and ticks until the world has ended.</summary>
    public void Dispose()
    {
        Quit();
        while (!HasEnded)
            Tick(1 / 60f);
    }

    /// <summary>
    /// Scenes are removed before the container is disposed, so that their last hooks still have services. Changed data
    /// is saved last.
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

    /// <summary>Until it is disposed, its world is the current one of this thread.</summary>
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
