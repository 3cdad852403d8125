using Engine;
using Engine.Desktop;
using Vortane.Core;

var isServer = args.Contains("-server");
var device = new DesktopDevice("Vortane") { ServicesAreLocal = true };
var log = new Log(new ConsoleLog());
using var profile = ProfileFile.Open(Path.Combine(device.DataFolder, $"{After("-profile") ?? (isServer ? "server" : "player")}.db"), log);
var world = new World(new WorldSettings
{
    Device = device,
    Log = log,
    Saved = new SavedValues(profile),
    Content = GameWorld.OpenContent(Path.Combine(AppContext.BaseDirectory, "content")),
    UtcNow = () => DateTime.UtcNow,
});

// For automatic checks: closes the program by itself, as a player would, after so many seconds.
if (After("-exitAfter") is { } seconds)
{
    using (world.Enter())
        CloseAfter(double.Parse(seconds)).Forget();
}

GameWorld.Start(world, isServer);
if (isServer)
{
    var pace = new FramePace(device);
    while (!world.HasEnded)
        world.Tick(pace.Wait());
}
else
{
    new GameWindow(world, "Vortane") { IsFramed = args.Contains("-window") }.Run();
}

string? After(string name)
{
    var index = Array.IndexOf(args, name);
    return index >= 0 && index + 1 < args.Length ? args[index + 1] : null;
}

async Task CloseAfter(double seconds)
{
    await Wait.RealSeconds(seconds);
    world.Quit();
}
