using System.Diagnostics;
using System.Runtime.InteropServices;
using App;
using Corestone.Runtime.FSM;
using Engine;
using Engine.Desktop;
using Vortane.Core;
using Vortane.Core.Systems.Server.Shutdown;

var device = new DesktopDevice("Vortane") { ServicesAreLocal = true };
var isServer = device.Option("-server") is not null;
var profilePath = Path.Combine(device.DataFolder, device.Option("-profile") is { Length: > 0 } name ? name : isServer ? "server" : "player");
using var logFile = new RollingFile($"{profilePath}.log");
var log = new Log(new ConsoleLog(), new FileLog(logFile));
log.Info($"Vortane {device.ApplicationVersion} on {device.SystemText}, {DateTime.UtcNow:u}");
try
{
    // Servers keep nothing of their own and may share a profile.
    using var hold = isServer ? null : ProfileHold.Take(profilePath);
    var content = GameWorld.OpenContent(Path.Combine(AppContext.BaseDirectory, "content"));
    // It is read on another thread while the profile opens.
    _ = content.Load<SceneAsset>(GameWorld.ProjectScene);
    using var profile = ProfileFile.Open($"{profilePath}.db", log);
    return Run(profile, content);
}
catch (Exception failure)
{
    log.Exception(failure);
    Console.Error.WriteLine($"\nVortane has to end. {failure.Message}\nMore is written in {profilePath}.log.");
    return 1;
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

    // Ctrl+C and a stopped service end the program as the window's cross does; a second time they kill it.
    var stopped = new TaskCompletionSource();
    using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, signal => signal.Cancel = stopped.TrySetResult());
    using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, signal => signal.Cancel = stopped.TrySetResult());
    var options = new DeveloperOptions(world);
    using (world.Enter())
    {
        QuitAfter(stopped.Task).Forget();
        NoteStart().Forget();
        options.Follow();
    }

    world.Container.Install(new LocalServices(profile));
    GameWorld.Start(world, isServer);
    if (isServer || device.Option("-noWindow") is not null)
    {
        var pace = new FramePace(device, isExact: false);
        while (!world.HasEnded)
            world.Tick(pace.Wait());
    }
    else
    {
        new GameWindow(world, "Vortane") { FillsScreen = device.Option("-fullScreen") is not null }.Run();
    }

    // The notifier is set when the battle of a server could not begin.
    return options.HasFailed || isServer && world.Container.Resolve<ServerManualShutdownNotifier>().IsShutdownRequired ? 1 : 0;

    async Task NoteStart()
    {
        // When the second one begins the first is on the screen.
        await Wait.Frames(2);
        log.Info($"The first frame came {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds:0.00} s after the start");
        if (!isServer)
            CodeAhead.Compile(typeof(GameWorld).Assembly, typeof(IStateMachine).Assembly);
    }

    async Task QuitAfter(Task task)
    {
        await task;
        world.Quit();
    }
}
