using Engine;
using Engine.Desktop;
using Gallery;
using Gallery.Making;

// Gallery [PAGE] [low|medium|high]: shows one page after the other, and twice a second how fast it was drawn.
// Gallery make CONTENT: makes the game's sounds and pictures anew, into its content folder.
if (args is ["make", var content])
{
    Maker.Run(content);
    return;
}

var world = new World(new WorldSettings { Log = new Log(new ConsoleLog()), Content = GalleryContent.Open(), Device = new DesktopDevice("Gallery") { TargetFrameRate = 1000 } });
var pages = Pages.All();
using (world.Enter())
{
    var first = pages.FindIndex(page => args.Contains(page.Title, StringComparer.OrdinalIgnoreCase));
    new PageTurner(world, pages).Show(Math.Max(first, 0));
}

var (frames, since) = (0, world.Clock.RealNow);
world.Drawing += () =>
{
    frames++;
    if (world.Clock.RealNow - since < 0.5)
        return;
    Console.WriteLine($"{frames / (world.Clock.RealNow - since):0} frames/s");
    (frames, since) = (0, world.Clock.RealNow);
};
var quality = args.Contains("low") ? Quality.Low : args.Contains("medium") ? Quality.Medium : args.Contains("high") ? Quality.High : null;
new GameWindow(world, "Gallery", quality).Run();
