using System.Diagnostics;

namespace Engine.Tests;

/// <summary>A process that keeps changing saved values and prints the numbers that it knows to be on the disk.</summary>
internal static class SavingProcess
{
    public static readonly string[] Keys = ["a", "b", "c"];

    /// <summary>Runs one and kills it in the middle of its work.</summary>
    /// <param name="part">"save" or "buy".</param>
    /// <param name="known">The number that is on the disk already.</param>
    /// <returns>The last number that it has printed.</returns>
    public static int Kill(string part, string path, int known, Random random)
    {
        using var process = Process.Start(new ProcessStartInfo("dotnet", [typeof(SavingProcess).Assembly.Location, part, path])
        {
            RedirectStandardOutput = true,
        })!;
        var until = known + random.Next(1, 60);
        while (known < until)
            known = int.Parse(process.StandardOutput.ReadLine()!);
        // Vary the moment, so that it isn't always right after a number was printed.
        Thread.SpinWait(random.Next(200_000));
        process.Kill();
        // Numbers printed just before the end are on the disk as well.
        while (process.StandardOutput.ReadLine() is { } line)
            known = int.TryParse(line, out var number) ? Math.Max(known, number) : known;
        process.WaitForExit();
        return known;
    }

    public static void Save(string path)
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

    /// <summary>All services write the same number in one tick, like a price and the purchase.</summary>
    public static void Buy(string path)
    {
        using var world = new World();
        world.Container.Install(new LocalServices(ProfileFile.Open(path, new Log())));
        using (world.Enter())
            BuyAsync(world).Forget();
        while (true)
            world.Tick(0.001f);
    }

    private static async Task BuyAsync(World world)
    {
        var accounts = world.Container.Resolve<IOnlineAccounts>();
        await accounts.SignIn();
        var inventory = world.Container.Resolve<IOnlineInventory>();
        var data = world.Container.Resolve<IOnlineData>();
        for (var number = (int)((await inventory.GetBalances()).Entries.FirstOrDefault()?.Count ?? 0) + 1; ; number++)
        {
            await Task.WhenAll(inventory.SetBalance("coins", number), data.Save(new Dictionary<string, object?> { ["Bought"] = number }), accounts.SetName($"{number}"));
            Console.WriteLine(number);
        }
    }
}
