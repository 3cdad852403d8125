/*
 * Starts the built program seven times on a virtual screen and takes the time until two lines
 * appear in its output, one for the first frame and one for the menu. Run prepares a profile in a
 * temporary folder that all starts share; Start runs the program once, reads its output and kills
 * it. The medians of both times become the rows.
 */
using System.Diagnostics;
using Engine;
using Vortane.Core;
using Vortane.Meta.Features.Policy;

namespace Bench;

/// <summary>How long players wait for the built program: until they see something, and until they can press "Play".</summary>
internal static class ProgramStart
{
    private const int Starts = 7;

    public static IEnumerable<Row> Run()
    {
        var folder = Directory.CreateTempSubdirectory("vortane-bench-");
        using var screen = new VirtualScreen();
        try
        {
            var profile = Path.Combine(folder.FullName, "player");
            // The file is closed at the end of this block, before the first start gets the same
            // profile.
            using (var file = ProfileFile.Open($"{profile}.db", new Log()))
            {
                var saved = new SavedValues(file);
                saved.Set("PolicyData", Json.Write(new PolicyData(true)));
                // Otherwise the program would start with the first battle.
                saved.Set(TutorialLaunchParameters.SkipAllTutorialPrefsKey, 1);
                saved.Save();
            }

            var (frames, menus) = (new double[Starts], new double[Starts]);
            for (var i = 0; i < Starts; i++)
                (frames[i], menus[i]) = Start(profile, screen);
            // The arrays are sorted separately, so equal indexes may belong to different starts.
            // Index 3 of 7 is the median.
            Array.Sort(frames);
            Array.Sort(menus);
            Console.WriteLine($"{Starts} starts: first frame after {frames[0]:0.00} to {frames[^1]:0.00} s, menu after {menus[0]:0.00} to {menus[^1]:0.00} s");
            return [new("start of the program to its first frame", frames[Starts / 2], 1, " s"), new("start of the program to the menu", menus[Starts / 2], 1.5, " s")];
        }
        finally
        {
            folder.Delete(true);
        }
    }

    private static (double Frame, double Menu) Start(string profile, VirtualScreen screen)
    {
        var here = new DirectoryInfo(AppContext.BaseDirectory);
        // Four levels up from bench/bin/CONFIGURATION/FRAMEWORK is the folder that holds bench and
        // app, so the program is taken from the same configuration and framework as the benchmark.
        var program = Path.Combine(here.FullName, "../../../../app/bin", here.Parent!.Name, here.Name, "Vortane.dll");
        var info = new ProcessStartInfo("dotnet", [program, "-profile", profile, "-exitAfter", "20"]) { RedirectStandardOutput = true };
        screen.Lend(info);
        var start = Stopwatch.GetTimestamp();
        using var process = Process.Start(info)!;
        var (frame, menu) = (0.0, 0.0);
        // A time of 0 means not seen yet. Reading ends when both lines have come, or when the
        // output has ended and ReadLine gives null.
        while ((frame == 0 || menu == 0) && process.StandardOutput.ReadLine() is { } line)
        {
            if (line.Contains("The first frame"))
                frame = Stopwatch.GetElapsedTime(start).TotalSeconds;
            if (line.Contains("Completed Loading Scene: scenes/main"))
                menu = Stopwatch.GetElapsedTime(start).TotalSeconds;
        }

        process.Kill();
        // Kill does not wait, but the next start and the deletion of the folder need this process
        // to be gone.
        process.WaitForExit();
        return frame > 0 && menu > 0 ? (frame, menu) : throw new InvalidOperationException($"{program} has ended before it reached its menu.");
    }
}
