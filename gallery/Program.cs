using System.Diagnostics;
using Engine;
using Engine.Desktop;
using Gallery;
using Gallery.Making;

// Gallery [PAGE] [LANGUAGE] [low|medium|high]: shows the pages, from PAGE on, and prints the frame rate. PAGE is a title,
// such as "Settings" for that window, or the class name of a screen of the game.
// Gallery keys [TYPE]: lists the keys that content can set for a type, or all types.
// Gallery make CONTENT: generates the game's sounds and pictures again, into its content folder.
// Gallery photograph CONTENT [NAME]: renders the pictures of places and characters again, or only one of them.
if (args is ["photograph", var album, ..])
{
    Photographs.Run(album, args.ElementAtOrDefault(2));
    Stills.Run(album, args.ElementAtOrDefault(2));
    return;
}

if (args is ["keys", ..])
{
    Console.WriteLine(string.Join('\n', args.Length > 1 ? ContentKeys.Of(args[1]) : ContentKeys.Types));
    return;
}

if (args is ["make", var content])
{
    Maker.Run(content);
    return;
}

var world = new World(new WorldSettings
{
    Log = new Log(new ConsoleLog()),
    Content = GalleryContent.Open(),
    Device = new DesktopDevice("Gallery") { TargetFrameRate = 1000, ServicesAreLocal = true },
    // Effects look the same in each picture of a page.
    Seed = 0,
});
List<IPage> pages = [.. Pages.All(), .. Pages.OfGame()];
using (world.Enter())
{
    if (world.Texts.Languages.FirstOrDefault(language => args.Contains(language, StringComparer.OrdinalIgnoreCase)) is { } language)
        world.Texts.Language = language;
    var first = pages.FindIndex(page => args.Contains(page.Title, StringComparer.OrdinalIgnoreCase));
    if (first < 0 && args is [not ("low" or "medium" or "high"), ..] && !world.Texts.Languages.Contains(args[0], StringComparer.OrdinalIgnoreCase))
        world.Log.Warning($"There is no page '{args[0]}'. Use the class name of a screen, or the title that is shown below a page, such as 'Settings'.");
    new PageTurner(world, pages).Show(Math.Max(first, 0));
}

var (frames, since, bytes, work) = (0, world.Clock.RealNow, 0L, TimeSpan.Zero);
world.Drawing += () =>
{
    if (frames++ == 0 && bytes == 0)
        Console.WriteLine($"first frame after {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds:0.00} s");
    if (world.Clock.RealNow - since < 0.5)
        return;
    // On a busy machine, only the processor time can be compared with other runs.
    var allWork = Process.GetCurrentProcess().TotalProcessorTime;
    var allBytes = GC.GetAllocatedBytesForCurrentThread();
    Console.WriteLine($"{frames / (world.Clock.RealNow - since):0} frames/s, {(allWork - work).TotalMilliseconds / frames:0.0} ms of processor time and {(allBytes - bytes) / frames} bytes in each");
    (frames, since, bytes, work) = (0, world.Clock.RealNow, GC.GetAllocatedBytesForCurrentThread(), Process.GetCurrentProcess().TotalProcessorTime);
};
var quality = args.Contains("low") ? Quality.Low : args.Contains("medium") ? Quality.Medium : args.Contains("high") ? Quality.High : null;
new GameWindow(world, "Gallery", quality) { FillsScreen = true }.Run();
