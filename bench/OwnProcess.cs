using System.Diagnostics;
using Engine;

namespace Bench;

/// <summary>Runs measurements that need a new process, such as a first battle, and reads the results from its output.</summary>
internal static class OwnProcess
{
    /// <param name="argument">Makes the new process run the measurement itself.</param>
    public static IEnumerable<Row> Run(string argument, Action<ProcessStartInfo>? prepare = null)
    {
        var info = new ProcessStartInfo("dotnet", [typeof(OwnProcess).Assembly.Location, argument]) { RedirectStandardOutput = true };
        prepare?.Invoke(info);
        using var process = Process.Start(info)!;
        var rows = new List<Row>();
        while (process.StandardOutput.ReadLine() is { } line)
        {
            if (line.StartsWith('{'))
                rows.Add(Json.Read<Row>(line));
            else
                Console.WriteLine(line);
        }

        return rows.Count > 0 ? rows : throw new InvalidOperationException($"The process for {argument} has ended without a result. Its output is above.");
    }

    /// <summary>Called in the new process to report the results.</summary>
    public static void Report(params Row[] rows)
    {
        foreach (var row in rows)
            Console.WriteLine(Json.Write(row));
    }
}
