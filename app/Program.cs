using Engine;
using Engine.Desktop;

var world = new World(new WorldSettings { UtcNow = () => DateTime.UtcNow });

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
    while (!world.HasEnded)
    {
        world.Tick(1 / 60f);
        Thread.Sleep(16);
    }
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
