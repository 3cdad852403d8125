/*
 * Chooses what to run from the command line. Arguments for a single run of one measurement, and
 * the word balance, are handled first and end the program; anything else is taken as a list of
 * names. The chosen benchmarks run one after another, and their rows are gathered for the table.
 */
using Bench;

// dotnet run -c Release --project bench -- NAME …
// Each benchmark prints details while it runs; a table with the results of all comes last.
(string Name, Func<IEnumerable<Row>> Run)[] benchmarks =
[
    ("start", ProgramStart.Run),
    ("content", ContentReading.Run),
    ("copying", TemplateCopying.Run),
    ("frame", BattleFrame.Run),
    ("window", WindowedBattle.Run),
    ("physics", PhysicsStep.Run),
    ("robots", RobotCrowd.Run),
    ("battle", FullBattle.Run),
    ("whole-battle", WholeBattle.Run),
    ("evening", Evening.Run),
    ("screens", ScreenOpening.Run),
    ("objects", ObservedObjects.Run),
    ("poor-line", PoorLine.Run),
    ("full-server", FullServer.Run),
    ("delivery", ReliableDelivery.Run),
    ("sound", HeardBattle.Run),
];

if (args is [ContentReading.Once, var folder])
{
    ContentReading.ReadOnce(folder);
    return 0;
}

if (args is ["balance", .. var wanted])
    return Balance.Run(wanted);

if (args is [WholeBattle.Once])
{
    WholeBattle.RunOnce();
    return 0;
}

if (args is [WindowedBattle.Once])
{
    WindowedBattle.RunOnce();
    return 0;
}

var rows = new List<Row>();
foreach (var (name, run) in benchmarks)
{
    // Benchmarks run in the order of the array above, not of the arguments, and unknown names are
    // passed over.
    if (!args.Contains(name) && !args.Contains("all"))
        continue;
    Console.WriteLine($"\n{name}");
    rows.AddRange(run());
}

Console.WriteLine(rows.Count > 0
    ? $"\n| measured | is | at most | |\n|---|---|---|---|\n{string.Join('\n', rows)}"
    : $"Usage: dotnet run -c Release --project bench -- NAME …, where NAME is all, balance or one of {string.Join(", ", benchmarks.Select(benchmark => benchmark.Name))}.");
// Without a row, the usage text has been printed, and the exit code 1 tells a script that nothing
// was measured.
return rows.Count > 0 ? 0 : 1;
