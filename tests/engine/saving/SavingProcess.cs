using System.Diagnostics;

namespace Engine.Tests;

/// <summary>A process that changes its saved values without end and tells what it knows to be on the disk.</summary>
internal static class SavingProcess
{
    public static readonly string[] Keys = ["a", "b", "c"];

    public static Process Start(string path) => Process.Start(new ProcessStartInfo("dotnet", [typeof(SavingProcess).Assembly.Location, "save", path])
    {
        RedirectStandardOutput = true,
    })!;

    public static void Run(string path)
    {
        var saved = new SavedValues(ProfileFile.Open(path, new Log()));
        for (var number = saved.GetInt("a") + 1; ; number++)
        {
            foreach (var key in Keys)
                saved.Set(key, number);
            saved.Set("text", new string('x', number % 5000));
            saved.Save();
            Console.WriteLine(number);
        }
    }
}
