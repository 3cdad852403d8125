/*
 * Drives worlds by hand, calling Tick in place of a game loop, and checks time, the order of
 * stages, the separation of worlds, quitting and seeds. Small components note what the engine
 * calls on them, and the tests compare these notes with the expected ones after a tick or after
 * the end of the world. Where a test uses the static Wait, it enters its world first, since the
 * call itself names none.
 */
namespace Engine.Tests;

public sealed class WorldTests
{
    /// <summary>
    /// Reads the clock inside the calls, because Delta differs between them: 0.03 s in a fixed
    /// step, the scaled time of the tick in a frame.
    /// </summary>
    private sealed class Steps : SceneComponent
    {
        public readonly List<(double Now, float Delta)> Fixed = [], Frames = [];
        protected override void FixedStep() => Fixed.Add((World.Clock.Now, World.Clock.Delta));
        protected override void Frame() => Frames.Add((World.Clock.Now, World.Clock.Delta));
    }

    /// <summary>
    /// Game time is used up in steps of 0.03 s. At full speed 0.1 s holds 3 of them (0.09 s), at
    /// half speed 0.05 s holds 1, and 8 s are cut to a third of a second, which holds 11 (0.33 s).
    /// The frame comes exactly once, even when paused, and RealNow advances by the uncut seconds.
    /// </summary>
    [Theory]
    [InlineData("three steps fit into a tenth", 0.1f, 1f, 3, 0.1f)]
    [InlineData("game time slows down", 0.1f, 0.5f, 1, 0.05f)]
    [InlineData("paused: no step, but the frame", 0.1f, 0f, 0, 0f)]
    [InlineData("a long tick is cut for the game", 8f, 1f, 11, 1 / 3f)]
    public void TickMovesTheGame(string why, float seconds, float scale, int steps, float delta)
    {
        using var world = new World();
        world.Clock.Scale = scale;
        var seen = new SceneObject(world, "o").Add<Steps>();
        world.Tick(seconds);
        Assert.True(steps == seen.Fixed.Count, $"{why}: {seen.Fixed.Count} steps");
        Assert.All(seen.Fixed, step => Assert.Equal(0.03f, step.Delta));
        Assert.Equal(delta, seen.Frames.Single().Delta, 1e-5f);
        Assert.Equal(seconds, world.Clock.RealNow, 1e-5);
    }

    private sealed class Order : SceneComponent, ITriggerReports
    {
        public readonly List<string> Notes = [];
        protected override void WhenStarted() => Notes.Add("started");
        protected override void FixedStep() => Notes.Add("fixed step");
        protected override void Frame() => Notes.Add("frame");
        protected override void LateFrame() => Notes.Add("late frame");
        protected override void WhenDestroyed() => Notes.Add("destroyed");
        public void TriggerEntered(Collider other) => Notes.Add("trigger");
        /// <summary>
        /// No leaving is expected, although the zone is destroyed while the guest is still inside
        /// it.
        /// </summary>
        public void TriggerLeft(Collider other) => throw new InvalidOperationException();
    }

    [Fact]
    public void TickGoesThroughItsStagesInOrder()
    {
        using var world = new World();
        using var _ = world.Enter();
        var zone = new SceneObject(world, "zone");
        zone.Add<SphereCollider>().IsTrigger = true;
        var order = zone.Add<Order>();
        var guest = new SceneObject(world, "guest");
        guest.Add<SphereCollider>();
        guest.Add<Body>().Kinematic = true;
        // Asked for before the wait below, yet noted last: the stage of the tick decides, not the
        // order of the calls.
        Note(Wait.EndOfFrame(), "end of frame").Forget();
        Note(Wait.NextFrame(), "wait").Forget();
        world.Drawing += () => order.Notes.Add("drawing");
        // Takes effect late in the coming tick: the zone still starts, steps and meets the guest,
        // and is gone before the drawing.
        zone.Destroy();
        world.Tick(0.03f);
        Assert.Equal(["started", "fixed step", "trigger", "frame", "wait", "late frame", "destroyed", "drawing", "end of frame"], order.Notes);

        async Task Note(ValueTask wait, string what)
        {
            await wait;
            order.Notes.Add(what);
        }
    }

    [Fact]
    public void CannotTickInsideItsOwnTick()
    {
        using var world = new World();
        var next = world.Clock.Frame;
        Exception? failure = null;
        using (world.Enter())
            TickLater().Forget();
        world.Tick(0.01f);
        Assert.IsType<InvalidOperationException>(failure);
        // The refused inner tick does not count, so the frame number rises by one and not by two.
        Assert.Equal(next + 1, world.Clock.Frame);

        async Task TickLater()
        {
            // What follows runs inside the outer tick. Record.Exception catches the refusal there,
            // so that the outer tick can finish.
            await Wait.NextFrame();
            failure = Record.Exception(() => world.Tick(0.01f));
        }
    }

    [Fact]
    public void TwoWorldsKnowNothingOfEachOther()
    {
        using var one = new World();
        using var two = new World();
        one.Tick(0.1f);
        new SceneObject(one, "here");
        Assert.Equal(0, two.Clock.Now);
        Assert.Null(two.Scenes.FindByName("here"));
        Assert.NotSame(one.Slot<List<int>>(), two.Slot<List<int>>());
    }

    private sealed class LastWords(SavedValues saved) : IDisposable
    {
        /// <summary>
        /// Appends to what is already saved, so the final text shows the order of the calls. The
        /// space before the word explains the one at the start of the expected text.
        /// </summary>
        public void Say(string word) => saved.Set("last words", $"{saved.GetText("last words")} {word}");
        public void Dispose() => Say("service");
    }

    private sealed class Speaker : SceneComponent
    {
        private LastWords _words = null!;

        /// <summary>
        /// Called by the container, which is why the test adds the speaker through world.Container.
        /// </summary>
        [Inject]
        public void Take(LastWords words) => _words = words;

        protected override void WhenDisabled() => _words.Say("disabled");
        protected override void WhenDestroyed() => _words.Say("destroyed");
    }

    [Fact]
    public void QuitEndsObjectsThenServicesAndSavesWhatTheyLeave()
    {
        var folder = Directory.CreateTempSubdirectory();
        var path = Path.Combine(folder.FullName, "player.db");
        using (var file = ProfileFile.Open(path, new Log()))
        {
            var world = new World(new WorldSettings { Saved = new SavedValues(file) });
            world.Container.Bind<LastWords>().ToBoth().Single();
            world.Container.Add<Speaker>(new SceneObject(world, "speaker"));
            world.Quitting += () => world.Container.Resolve<LastWords>().Say("quitting");
            // Has to happen while the file is still open, since the objects and the service save
            // their words during it.
            world.Dispose();
        }

        // Opens the file anew with fresh SavedValues, so the words must have come from the disk
        // and not from memory.
        using (var file = ProfileFile.Open(path, new Log()))
            Assert.Equal(" quitting disabled destroyed service", new SavedValues(file).GetText("last words"));
        folder.Delete(recursive: true);
    }

    [Fact]
    public void QuitWaitsForTheShutdownButNotForEver()
    {
        var world = new World();
        var leaving = new TaskCompletionSource();
        var raised = 0;
        world.Quitting += () =>
        {
            raised++;
            world.HoldQuitFor(leaving.Task);
        };
        // The second call must not raise Quitting again, and the held task keeps the world alive
        // through the tick that follows.
        world.Quit();
        world.Quit();
        world.Tick(1);
        Assert.Equal((1, false), (raised, world.HasEnded));
        leaving.SetResult();
        world.Tick(1);
        Assert.True(world.HasEnded);

        var stuck = new World();
        stuck.HoldQuitFor(new TaskCompletionSource().Task);
        // The task of this world never finishes; Dispose has to end the world all the same.
        stuck.Dispose();
        Assert.True(stuck.HasEnded);
    }

    [Fact]
    public void TheSeedDecidesAboutEffects()
    {
        Assert.Equal(Spark(1), Spark(1));
        Assert.NotEqual(Spark(1), Spark(2));

        static float Spark(int seed)
        {
            using var world = new World(new WorldSettings { Seed = seed });
            return world.Sparks.Range(0f, 1f);
        }
    }
}
