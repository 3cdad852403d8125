/*
 * Checks when changed data is written: at intervals, on demand, after a failure and at the end of
 * the world; the last test covers reading it back. The timing tests enter _world and then move its
 * time with Run, in ticks of 0.05 seconds. Counter stands for a service whose passes can be
 * counted, slowed down or made to fail, while Saved joins a real model to a save function given by
 * the test. Services started in one world are expected to write together, which several tests rely
 * on.
 */
using Engine.Tests;

namespace Vortane.Tests;

public sealed class DataSyncTests : IDisposable
{
    private readonly LogRecorder _log = new();
    private readonly World _world;

    public DataSyncTests() => _world = new World(new WorldSettings { Log = new Log(_log) });

    public void Dispose() => _world.Dispose();

    [Fact]
    public void PassesComeAtOnceAndThenEachInterval()
    {
        using var entered = _world.Enter();
        var service = new Counter();
        service.StartSync();
        // A second start while syncing is on brings no further pass.
        service.StartSync();
        Assert.Equal(1, service.Passes);
        Run(4.9);
        Assert.Equal(1, service.Passes);
        // The next pass is due at about 5 seconds in any case (4.9 + 0.2 = 5.1). Only the one
        // after it, 1.1 seconds later, shows the new interval.
        service.SyncInterval = 1;
        Run(0.2);
        Assert.Equal(2, service.Passes);
        Run(1.1);
        Assert.Equal(3, service.Passes);
        service.StopSync();
        // Ten seconds would hold about ten passes at this interval.
        Run(10);
        Assert.Equal(3, service.Passes);
    }

    [Fact]
    public async Task FailedPassIsLoggedAndRepeatedAForcedOneIsNot()
    {
        using var entered = _world.Enter();
        var service = new Counter { Fails = true };
        service.StartSync();
        // No tick has run yet, so the first pass took place inside StartSync, and its failure went
        // to the log and not to the caller.
        Assert.Contains(_log.Entries, entry => entry.Text.Contains("An exception occured while syncing data"));
        Run(5.1);
        Assert.Equal(2, service.Passes);
        // A forced pass hands its failure to the caller and leaves syncing off. The next forced
        // pass that succeeds turns it on again.
        await Assert.ThrowsAsync<IOException>(service.ForceSyncAsync);
        Assert.False(service.IsSyncing);
        service.Fails = false;
        await service.ForceSyncAsync();
        Assert.True(service.IsSyncing);
    }

    [Fact]
    public void WhatCouldNotBeSavedIsSavedWithTheNextPass()
    {
        using var entered = _world.Enter();
        var (model, saves) = (new TutorialModel(), 0);
        model.SetStageCompleted("case");
        // The first save throws and the later ones succeed. Passes fall at about 0, 5 and 10
        // seconds: the first fails, the second saves, and the third finds the model clean and does
        // not call the function, hence 2.
        new Saved(model, () => ++saves == 1 ? throw new IOException("The disk is full.") : Task.CompletedTask).StartSync();
        Run(11);
        Assert.Equal((2, false), (saves, model.IsDirty));
    }

    [Fact]
    public void PriceAndWhatItBoughtAreWrittenInTheSameFrame()
    {
        using var entered = _world.Enter();
        var price = new Counter { SyncInterval = 5 };
        var item = new Counter { SyncInterval = 5 };
        price.StartSync();
        // Sets the two starts 3 seconds apart. Left to its own timer, the item would be written
        // about 3 seconds after the price, and a kill in between would lose one of them.
        Run(3);
        item.StartSync();
        // Counted after the start, so the assertion below sees just the pass that wrote the
        // change.
        var passes = item.Passes;
        price.HasSomething = item.HasSomething = true;
        Run(2.1);
        Assert.False(price.HasSomething || item.HasSomething);
        Assert.Equal(passes + 1, item.Passes);
    }

    /// <summary>What is written in one frame is one transaction. The program can be killed after any of them.</summary>
    [Fact]
    public void SlowDiskNeverHoldsAPriceWithoutWhatItBought()
    {
        using var entered = _world.Enter();
        var (random, bought, stored, isTorn) = (new Random(1), 0, new int[3], false);
        var models = Array.ConvertAll(stored, _ => new TutorialModel());
        var services = models.Select((model, i) => new Saved(model, async () =>
        {
            // Notes which purchase this save holds. The posted check runs after the code now under
            // way, which gives the other services time to store theirs in the same frame;
            // differing numbers then mean a torn state. The wait of 0 to 11 seconds plays the slow
            // disk.
            stored[i] = bought;
            SynchronizationContext.Current!.Post(_ => isTorn |= stored.Distinct().Count() > 1, null);
            await Wait.RealSeconds(random.Next(12));
        })).ToArray();
        foreach (var service in services)
        {
            service.StartSync();
            // Starting a second apart puts the three services out of step.
            Run(1);
        }

        for (var i = 0; i < 20_000 && !isTorn; i++)
        {
            // The loop covers 20,000 × 0.05 = 1000 seconds. Quitting 100 turns before the end
            // leaves 5 seconds in which the last writes are checked too.
            if (i == 19_900)
                _world.Quit();
            if (random.Next(30) == 0)
            {
                bought++;
                // One purchase touches all three models, so they have to be stored with the same
                // number.
                Array.ForEach(models, model => model.IsDirty = true);
            }

            // Forces a single service about every 10 seconds; the others must still be written
            // along with it.
            if (random.Next(200) == 0)
                services[random.Next(3)].ForceSyncAsync().Forget();
            Run(0.05);
        }

        Assert.False(isTorn);
        // Shows that saving went on: about 20,000 / 30, or 667, purchases are expected.
        Assert.True(stored[0] > 100);
    }

    [Fact]
    public void EndOfTheGameWritesWhatIsLeftAlsoBehindAPassUnderWay()
    {
        using var entered = _world.Enter();
        var slow = new Counter { Seconds = 0.5, HasSomething = true };
        var other = new Counter();
        slow.StartSync();
        other.StartSync();
        // The first pass has cleared the flag and is still waiting its half second, so this change
        // needs a second pass behind it.
        slow.HasSomething = true;
        _world.Quit();
        // The game may still change something while it ends.
        other.HasSomething = true;
        Run(2);
        Assert.True(_world.HasEnded);
        Assert.Equal((2, false, false), (slow.Passes, slow.HasSomething, other.HasSomething));
    }

    [Fact]
    public void ForcedPassLandsAfterTheOneUnderWay()
    {
        using var entered = _world.Enter();
        var (model, stage, landed) = (new TutorialModel(), "first", new List<string>());
        var service = new Saved(model, async () =>
        {
            // The record is taken when the save begins. The first takes 1 second and later ones
            // 0.1, so an overlapping pass would land before it and then be overwritten by older
            // data.
            var record = stage;
            await Wait.RealSeconds(record == "first" ? 1 : 0.1);
            landed.Add(record);
        });
        model.IsDirty = true;
        service.StartSync();
        foreach (var next in (string[])["second", "third"])
        {
            (stage, model.IsDirty) = (next, true);
            service.ForceSyncAsync().Forget();
        }

        Run(2);
        // Both forced passes were asked for while the first was under way. One pass serves them
        // and takes the newest stage, so "second" is never written.
        Assert.Equal(["first", "third"], landed);
        Assert.True(service.IsSyncing);
    }

    [Theory]
    [InlineData("nothing written", null, false, "")]
    [InlineData("a text in place of a record", "\"text\"", true, "JSON")]
    public async Task MissingRecordIsNothingADamagedOneIsAFailure(string why, string? stored, bool fails, string expected)
    {
        _world.Container.Install(new LocalServices(ProfileFile.InMemory()));
        await _world.Container.Resolve<IOnlineAccounts>().SignIn();
        var data = _world.Container.Resolve<IOnlineData>();
        // The stored value is a plain text, where the reader below expects an object with fields.
        if (stored is not null)
            await data.Save(new Dictionary<string, object?> { ["Energy"] = Json.Read<string>(stored) });
        if (!fails)
        {
            // A missing record gives null, the value of onNotFound if there is one, or the default
            // of a plain type such as bool.
            Assert.True(await data.LoadAsync<EnergyEntity>("Energy") is null, why);
            Assert.True(await data.LoadAsync("Energy", onNotFound: () => 7) == 7, why);
            Assert.False(await data.LoadAsync<bool>("Energy"), why);
            return;
        }

        // Without onError the damage reaches the caller as an exception; with it, the caller's
        // replacement is returned.
        Assert.Contains(expected, (await Assert.ThrowsAsync<System.Text.Json.JsonException>(() => data.LoadAsync<EnergyEntity>("Energy"))).Message);
        Assert.True((await data.LoadAsync("Energy", onError: _ => new EnergyEntity { IsTimerActive = true }))!.IsTimerActive, why);
    }

    /// <summary>
    /// Twenty ticks make a second: 0.2 seconds are 4 ticks. Rounding comes before the cast, which
    /// would otherwise drop a tick when the product lands just below a whole number.
    /// </summary>
    private void Run(double seconds) => _world.RunTicks((int)Math.Round(seconds * 20), 0.05f);

    private sealed class Saved(IChangeable model, Func<Task> saveAsync) : ModelSyncService(model, saveAsync);

    private sealed class Counter : DataSyncService
    {
        public int Passes { get; private set; }
        public bool Fails { get; set; }
        public double Seconds { get; init; }
        public bool HasSomething { get; set; }

        protected override bool HasChanges => HasSomething;

        protected override async Task SyncAsync()
        {
            Passes++;
            // Cleared before the wait, so a change made during the pass stays marked for the next
            // one.
            HasSomething = false;
            if (Fails)
                throw new IOException("The disk is full.");
            if (Seconds > 0)
                await Wait.RealSeconds(Seconds);
        }
    }
}
