using Engine;
using Engine.Desktop;

var device = new DesktopDevice("Vortane");
var world = new World(new WorldSettings { UtcNow = () => DateTime.UtcNow, Device = device });

// For automatic checks: closes the program by itself, as a player would, after so many seconds.
var exitAfter = Array.IndexOf(args, "-exitAfter");
if (exitAfter >= 0)
{
    var seconds = double.Parse(args[exitAfter + 1]);
    using (world.Enter())
        CloseAfter(seconds).Forget();
}

if (args.Contains("-server"))
{
    var pace = new FramePace(device);
    while (!world.HasEnded)
        world.Tick(pace.Wait());
}
else
{
    new GameWindow(world, "Vortane").Run();
}

async Task CloseAfter(double seconds)
{
    await Wait.RealSeconds(seconds);
    world.Quit();
}
