/*
 * Starts the program as a game with a window, a game without one or a server, and turns its end
 * into an exit code. The options choose the profile path, from which the names of the log, the
 * lock and the database are made. Run then builds the world, starts the background tasks, installs
 * the services and ticks until the world has ended. Exceptions from opening the profile or from
 * Run end in the catch block, which logs them, tells the player and returns 1.
 */
using System.Diagnostics;
using App;
using Corestone.Runtime.FSM;
using Engine;
using Engine.Desktop;
using Vortane.Core;
using Vortane.Core.Systems.Server.Shutdown;
using Vortane.Core.UI;
using Vortane.Core.UI.Screens.Main;
using Vortane.Core.UI.Screens.Policy;

var device = new DesktopDevice("Vortane") { ServicesAreLocal = true };
var isServer = device.Option("-server") is not null;
var hasWindow = !isServer && device.Option("-noWindow") is null;
if (!hasWindow)
    StartingConsole.Join();
// A name from -profile wins over both defaults: "-server -profile second" uses "second", not
// "server".
var profilePath = Path.Combine(device.DataFolder, device.Option("-profile") is { Length: > 0 } name ? name : isServer ? "server" : "player");
using var logFile = new RollingFile($"{profilePath}.log");
var console = new ConsoleLog();
var log = new Log(isServer ? new ServerTerminal(console) : console, new FileLog(logFile));
log.Info($"Vortane {device.ApplicationVersion} on {device.SystemText}, {DateTime.UtcNow:u}");
try
{
    // Servers store nothing, so they need no profile.
    using var hold = isServer ? null : ProfileHold.Take(profilePath);
    var content = GameWorld.OpenContent(Path.Combine(AppContext.BaseDirectory, "content"));
    // The project's scene is read on another thread while the profile opens.
    _ = content.Load<SceneAsset>(GameWorld.ProjectScene);
    // Declared after the hold and so closed before it: the lock is released only when the database
    // is no longer open.
    using var profile = isServer ? ProfileFile.InMemory() : ProfileFile.Open($"{profilePath}.db", log);
    return Run(profile, content);
}
catch (Exception failure)
{
    // The messages of these two are enough for a player; other failures are logged as whole
    // exceptions.
    if (failure is ProfileException or PlatformNotSupportedException)
        log.Error(failure.Message);
    else
        log.Exception(failure);
    SayWhyItEnds(failure.Message);
    return 1;
}

void SayWhyItEnds(string reason)
{
    var text = $"Vortane can't continue. {reason}";
    if (File.Exists($"{profilePath}.log"))
        text += $"\nDetails are in {profilePath}.log.";
    // Lines that still wait in the console's log have to come out before the reason.
    console.Flush();
    Console.Error.WriteLine($"\n{text}");
    if (hasWindow)
        SystemMessage.Show("Vortane", text);
}

int Run(ProfileFile profile, Content content)
{
    using var web = new Web();
    var world = new World(new WorldSettings
    {
        Device = device,
        Log = log,
        Saved = new SavedValues(profile),
        Content = content,
        UtcNow = () => DateTime.UtcNow,
        Web = web,
    });

    var signals = new StopSignals();
    var options = new DeveloperOptions(world);
    using (world.Enter())
    {
        // These tasks start before the services are installed, so each has to wait before it
        // resolves one.
        QuitAfter(signals.Asked).Forget();
        NoteStart().Forget();
        options.Follow();
    }

    world.Container.Install(new LocalServices(profile));
    GameWorld.Start(world, isServer);
    if (hasWindow)
    {
        new GameWindow(world, "Vortane")
        {
            Icon = Path.Combine(AppContext.BaseDirectory, "content", "pictures", "icon.ico"),
            FillsScreen = device.Option("-fullScreen") is not null,
            CantOpen = SayWhyItEnds,
        }.Run();
    }
    else
    {
        var pace = new FramePace(device, isExact: false);
        while (!world.HasEnded)
            world.Tick(pace.Wait());
    }

    // A shutdown is required if the battle of a server could not begin.
    if (isServer)
        return world.Container.Resolve<ServerManualShutdownNotifier>().IsShutdownRequired ? 1 : 0;
    var failure = world.Container.Resolve<StartFailure>();
    if (failure is { IsUntold: true, Cause: { } cause })
        SayWhyItEnds(cause.Message);
    // The exit code is 1 even if the player has already been told the cause; IsUntold only
    // prevents a second message.
    return options.HasFailed || failure.Cause is not null ? 1 : 0;

    async Task NoteStart()
    {
        // When the second frame begins the first is on the screen.
        await Wait.Frames(2);
        // Counted from the start of the process, so loading the runtime is included.
        log.Info($"The first frame came {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds:0.00} s after the start");
        if (isServer)
            return;
        // The way to the menu needs little of this code, but as much of the processor as it can get.
        var (ui, states) = (world.Container.Resolve<IUIService>(), world.Container.Resolve<IStateMachineStorage>());
        // A battle counts too: a start that has already gone past the menu would otherwise wait
        // here until the menu came back.
        await Wait.Until(() => ui.ActiveScreen is UIMainScreen or UIPolicyScreen || states.CurrentState is BattleState);
        CodeAhead.Compile(typeof(GameWorld).Assembly, typeof(IStateMachine).Assembly);
    }

    async Task QuitAfter(Task task)
    {
        await task;
        world.Quit();
    }
}
