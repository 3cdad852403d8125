using Bench;

// dotnet run -c Release --project bench -- NAME …
// Each benchmark tells its details while it runs; the table of all that were asked for comes last.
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
    return;
}

if (args is ["balance", var mission, var level, var count, .. var robots])
{
    Balance.Run(mission, int.Parse(level), int.Parse(count), robots is [var robotLevel] ? int.Parse(robotLevel) : null);
    return;
}

if (args is [WholeBattle.Once])
{
    WholeBattle.RunOnce();
    return;
}

if (args is [WindowedBattle.Once])
{
    WindowedBattle.RunOnce();
    return;
}

var rows = new List<Row>();
foreach (var (name, run) in benchmarks)
{
    if (!args.Contains(name) && !args.Contains("all"))
        continue;
    Console.WriteLine($"\n{name}");
    rows.AddRange(run());
}

Console.WriteLine(rows.Count > 0
    ? $"\n| measured | is | at most | |\n|---|---|---|---|\n{string.Join('\n', rows)}"
    : $"Say what to measure: all, or some of {string.Join(", ", benchmarks.Select(benchmark => benchmark.Name))}.");
