namespace Engine.Tests;

public sealed class LocalServicesTests : IDisposable
{
    /// <summary>
    /// Receives each telemetry event as one line of text, in place of a file.
    /// </summary>
    private readonly List<string> _events = [];
    private readonly World _world = new();
    private readonly ServiceLine _line;
    private readonly IOnlineAccounts _accounts;
    private readonly IOnlineData _data;
    private readonly IOnlineInventory _inventory;

    public LocalServicesTests()
    {
        _world.Container.Install(new LocalServices(ProfileFile.InMemory(), _events.Add));
        _line = _world.Container.Resolve<ServiceLine>();
        _accounts = _world.Container.Resolve<IOnlineAccounts>();
        _data = _world.Container.Resolve<IOnlineData>();
        _inventory = _world.Container.Resolve<IOnlineInventory>();
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public async Task AnAnonymousPlayerIsTheSameEachTimeUntilHeIsForgotten()
    {
        Assert.False(await _accounts.HasSession());
        await _accounts.SignIn();
        var player = _accounts.PlayerId;
        // Signing out clears the player but keeps the session, so the next sign-in returns the
        // same one. Only ForgetSession makes the one after that a new player.
        _accounts.SignOut();
        Assert.Null(_accounts.PlayerId);
        Assert.True(await _accounts.HasSession());
        await _accounts.SignIn();
        Assert.Equal(player, _accounts.PlayerId);
        await _accounts.ForgetSession();
        await _accounts.SignIn();
        Assert.NotEqual(player, _accounts.PlayerId);
    }

    [Fact]
    public async Task APlatformAccountBelongsToOnePlayer()
    {
        // Without leave to create, an unknown account is an error and not a new player.
        Assert.Equal(ServiceException.NotFound, (await Assert.ThrowsAsync<AccountException>(() => _accounts.SignIn("ann", mayCreate: false))).Code);
        await _accounts.SignIn();
        var anonymous = _accounts.PlayerId;
        await _accounts.Link("ann");
        // Linking the same account to the same player again is accepted. It fails further down,
        // where bob is signed in and ann already belongs to someone else.
        await _accounts.Link("ann");
        await _accounts.SignIn("bob", mayCreate: true);
        Assert.NotEqual(anonymous, _accounts.PlayerId);
        Assert.Equal(AccountException.AlreadyLinked, (await Assert.ThrowsAsync<AccountException>(() => _accounts.Link("ann"))).Code);
        await _accounts.SignIn("ann", mayCreate: false);
        // Signing in as ann leads back to the player that began anonymously, so linking keeps his
        // progress.
        Assert.Equal(anonymous, _accounts.PlayerId);
    }

    [Fact]
    public async Task ANameKeepsWhateverThePlayerWrote()
    {
        await _accounts.SignIn();
        Assert.Matches("^Player#[0-9]{4}$", await _accounts.GetName());
        // The service adds # and four digits. A # in the player's own text stays, so the added
        // part begins at the last one.
        Assert.Matches("^a#b#[0-9]{4}$", await _accounts.SetName("a#b"));
        Assert.Matches("^a#b#[0-9]{4}$", await _accounts.GetName());
        await Assert.ThrowsAsync<ServiceException>(() => _accounts.SetName(" "));
    }

    [Fact]
    public async Task DataBelongsToThePlayerWhoIsSignedIn()
    {
        // Nobody is signed in yet, so there is no player whose data could be read.
        Assert.Equal(ServiceException.NotSignedIn, (await Assert.ThrowsAsync<ServiceException>(() => _data.Load("Energy"))).Code);
        await _accounts.SignIn("ann", mayCreate: true);
        // The enum key must be written by its name and not as a number, as the text {"Friday":1}
        // below shows.
        await _data.Save(new Dictionary<string, object?> { ["Energy"] = new Dictionary<DayOfWeek, int> { [DayOfWeek.Friday] = 1 }, ["Seen"] = true });
        var loaded = await _data.Load("Energy", "Seen", "Other");
        // A key that was never saved is left out of the answer instead of coming back as null.
        Assert.Equal(["Energy", "Seen"], loaded.Keys);
        Assert.Equal("""{"Friday":1}""", loaded["Energy"].Text);
        Assert.True(loaded["Seen"].As<bool>());
        await _accounts.SignIn("bob", mayCreate: true);
        Assert.Empty(await _data.Load("Energy"));
    }

    [Fact]
    public async Task BelongingsComePageByPageInTheirOrder()
    {
        await _accounts.SignIn();
        // 7 and 45 share no factor, so this gives each number from 0 to 44 once, in the order 0,
        // 7, 14 up to 42, then 4, 11. An inventory sorted by id would fail the comparison.
        var ids = Enumerable.Range(0, 45).Select(i => $"{i * 7 % 45}").ToList();
        foreach (var id in ids)
            await _inventory.AddItem(id, "sword", new { Level = 1 });
        // Adding an id that is there already replaces the item and keeps its place: it is still
        // the first once "0" is deleted.
        await _inventory.AddItem("7", "shield", new { Level = 2 });
        await _inventory.UpdateItem("14", new { Level = 3 });
        await _inventory.DeleteItem("0");
        // Deleting what is gone is no error, but updating it is.
        await _inventory.DeleteItem("0");
        Assert.Equal(ServiceException.NotFound, (await Assert.ThrowsAsync<ServiceException>(() => _inventory.UpdateItem("0", null))).Code);

        var items = new List<OnlineItem>();
        var pages = 0;
        // The null token asks for the first page and, coming back, means the end. Counting the
        // pages tells the two apart, so the loop runs at least once.
        for (string? next = null; pages == 0 || next is not null; pages++)
        {
            var page = await _inventory.GetItems(next);
            items.AddRange(page.Entries);
            next = page.Next;
        }

        Assert.Equal(3, pages);
        // 45 ids less the deleted "0", which was the first, leave 44 items in the order they were
        // added.
        Assert.Equal(ids.Skip(1), items.Select(item => item.Id));
        Assert.Equal(new OnlineItem("7", "shield", new StoredJson("""{"Level":2}""")), items[0]);
        Assert.Equal("""{"Level":3}""", items[1].Data.Text);

        await _inventory.SetBalance("gold", 5);
        // The balance is set and not added to, as 5 more than this would overflow. The largest
        // long must also survive storage exactly.
        await _inventory.SetBalance("gold", long.MaxValue);
        Assert.Equal([new OnlineBalance("gold", long.MaxValue)], (await _inventory.GetBalances(count: 1)).Entries);
    }

    [Fact]
    public void APlayerFindsHisThingsAgainAfterARestart()
    {
        var folder = Directory.CreateTempSubdirectory();
        // Collects the player of both starts, so a single entry means that the second start found
        // the first one's player.
        var players = new HashSet<string?>();
        for (var start = 1; start <= 2; start++)
        {
            // The file is declared before the world and therefore closed after it, so the world
            // can still use it while it is disposed.
            using var file = ProfileFile.Open(Path.Combine(folder.FullName, "ann.db"), new Log());
            using var world = new World();
            world.Container.Install(new LocalServices(file));
            using (world.Enter())
            {
                // Started inside Enter, so that the continuations of its awaits wait for the
                // world's tick. Blocking on the task here would hang, as nothing would tick.
                var playing = Play(world, start);
                // The answer comes from another thread, and the game continues in a tick.
                Assert.True(SpinWait.SpinUntil(() => Ticked(world, playing), TimeSpan.FromSeconds(20)));
                // A task that failed is completed too, so its exception has to be looked at
                // separately.
                Assert.Null(playing.Exception);
            }

            players.Add(world.Container.Resolve<IOnlineAccounts>().PlayerId);
        }

        Assert.Single(players);
        folder.Delete(recursive: true);

        static bool Ticked(World world, Task task)
        {
            // SpinUntil asks again and again, and each time runs one tick, which lets the waiting
            // code go on.
            world.Tick(0.001f);
            return task.IsCompleted;
        }

        static async Task Play(World world, int start)
        {
            var loop = Environment.CurrentManagedThreadId;
            await world.Container.Resolve<IOnlineAccounts>().SignIn();
            var data = world.Container.Resolve<IOnlineData>();
            var before = await data.Load("Starts");
            // The first start finds nothing, which counts as 0, and the second finds the 1 that
            // the first one saved.
            Assert.Equal(start - 1, before.Count == 0 ? 0 : before["Starts"].As<int>());
            await data.Save(new Dictionary<string, object?> { ["Starts"] = start });
            // After all the awaits the code must still be on the thread that ticks, since game
            // code may touch the world there.
            Assert.Equal(loop, Environment.CurrentManagedThreadId);
        }
    }

    [Fact]
    public async Task KilledAtAnyMomentAPriceAndWhatItBoughtAreBothThereOrNeither()
    {
        var folder = Directory.CreateTempSubdirectory();
        var path = Path.Combine(folder.FullName, "ann.db");
        var random = new Random(1);
        var known = 0;
        // Three rounds unless the environment variable KILLS asks for more. The random numbers
        // have a fixed seed.
        for (var round = 0; round < int.Parse(Environment.GetEnvironmentVariable("KILLS") ?? "3"); round++)
        {
            // Returns the count that the killed process is known to have reached, which is the
            // lower bound for what the file must hold.
            known = SavingProcess.Kill("buy", path, known, random);
            using var file = ProfileFile.Open(path, new Log());
            var price = await file.Run(db => Convert.ToInt32(db.Read("SELECT count FROM balances")));
            var bought = await file.Run(db => Convert.ToInt32(db.Read("SELECT json FROM data")));
            // The kill can fall between a finished save and the report of it, so one more than
            // known is right. Less would mean a lost save.
            Assert.InRange(price, known, known + 1);
            var name = await file.Run(db => Convert.ToInt32(db.Read("SELECT name FROM players")));
            // Price, goods and name carry the same number, so a save that was only partly written
            // would show as a difference.
            Assert.Equal((price, price), (bought, name));
            known = price;
        }

        folder.Delete(recursive: true);
    }

    [Fact]
    public async Task CallsTakeTheirTimeAndFailAsTheTestWants()
    {
        using var entered = _world.Enter();
        await _accounts.SignIn();
        _line.Delay = 2;
        _line.FailureOf = call => call == "LocalData.Save" ? new ServiceException(ServiceException.Unavailable, "away") : null;
        // Neither call is awaited, so both are under way together and their two seconds run side
        // by side.
        var saving = _data.Save(new Dictionary<string, object?> { ["a"] = 1 });
        var loading = _data.Load("a");
        // 1.9 seconds are short of the delay of 2, and 0.2 more pass it for both calls.
        _world.Tick(1.9f);
        Assert.False(saving.IsCompleted || loading.IsCompleted);
        _world.Tick(0.2f);
        Assert.Equal("away", (await Assert.ThrowsAsync<ServiceException>(() => saving)).Message);
        // The failed save must have stored nothing, and the failure set for saving must not touch
        // loading.
        Assert.Empty(await loading);
    }

    [Fact]
    public void EventsAreLinesOfJson()
    {
        // The container gives a factory, and the name passed to it becomes the "service" of each
        // line.
        var telemetry = _world.Container.Resolve<Func<string, ITelemetry>>()("usage");
        // A value that is set goes along with the events sent afterwards, under "always" and apart
        // from their own parameters.
        telemetry.Set("player", "ann");
        telemetry.Send("game.funnel", new Dictionary<string, object?> { ["step"] = 3, ["name"] = "b" });
        Assert.Equal(
            """{"time":"2026-01-01T00:00:00Z","service":"usage","name":"game.funnel","parameters":{"step":3,"name":"b"},"always":{"player":"ann"}}""",
            Assert.Single(_events));
    }
}
