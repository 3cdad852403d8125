/*
 * Drives a DevConsole inside a real World with simulated keys, typed words and taps, then checks
 * the shown texts, the log and the commands' own fields. The constructor puts the console on a
 * canvas, creates its commands and opens it with the backquote key, so a test begins with an open
 * console. The helpers write input and then tick the world, since a tap or key shows its effect
 * only once frames have passed. The nested commands at the end are registered nowhere; the console
 * must find them in the assembly given to Content.
 */
namespace Engine.Tests;

public sealed class DevConsoleTests : IDisposable
{
    private readonly World _world = new(new WorldSettings { Content = new Content([], typeof(DevConsoleTests).Assembly) });
    private readonly DevConsole _console;

    public DevConsoleTests()
    {
        _console = NewCanvas("console", 30).Add<DevConsole>();
        _console.CreateCommands();
        PressKey("backquote");
    }

    public void Dispose() => _world.Dispose();

    private SceneObject NewCanvas(string name, int order)
    {
        var root = new SceneObject(_world, name, null, new UiRect());
        root.Add<PointerCatcher>();
        root.Add<Canvas>().Order = order;
        return root;
    }

    private void Tick() => _world.Tick(1 / 60f);

    /// <summary>
    /// Press and release are both written before the first tick, so the key is up again when the
    /// world ticks. A test for a held key must write the input itself.
    /// </summary>
    private void PressKey(string key)
    {
        _world.Input.Write($"<Keyboard>/{key}", true);
        _world.Input.Write($"<Keyboard>/{key}", false);
        Tick();
        Tick();
    }

    /// <summary>Taps the control with this text.</summary>
    private void Tap(string words)
    {
        _world.Pointers.Tap(Find(words).Rect);
        Tick();
        Tick();
    }

    /// <summary>
    /// Compares the whole text and throws when nothing matches, so a bare call to Find also serves
    /// as an assertion.
    /// </summary>
    private Text Find(string words) => Texts().Find(text => text.Content == words) ?? throw new Xunit.Sdk.XunitException(
        $"Nothing says '{words}'. There is: {string.Join(", ", Texts().Select(text => text.Content))}");

    private List<Text> Texts() => _console.GetAllBelow<Text>();

    private T Command<T>() => _console.Commands.OfType<T>().Single();

    [Fact]
    public void CommandsAreFoundByTheirPathAndRunOnce()
    {
        Assert.Equal(["Sample/Count", "Sample/Fail", "Sample/Waves/Pick"], _console.Commands.Select(command => command.Path).Where(path => path.StartsWith("Sample")));
        Tap("Waves");
        Assert.DoesNotContain(Texts(), text => text.Content == "Pick");
        // Each word may match any part of the path in either case: 'sam' and 'COU' both occur in
        // Sample/Count, while Sample/Fail lacks the second.
        _world.Input.Type("sam COU");
        Tick();
        Assert.DoesNotContain(Texts(), text => text.Content == "Fail");
        PressKey("enter");
        Assert.Equal(1, Command<CountCommand>().Runs);
        Assert.False(_console.IsOpen);
    }

    [Fact]
    public void ChoicesFollowTheOtherFieldsAndOnlyNumbersCount()
    {
        var command = Command<PickCommand>();
        Tap("Pick");
        // Mission began as an empty string and Wave as 0; opening the page has already set both to
        // their first option.
        Assert.Equal(("harbour", 10), (command.Mission, command.Wave));
        Tap("Harbour");
        Tap("Desert");
        // The tapped labels are the dictionary's keys, the stored value is the lower-case one.
        // Wave 10 is no option of desert, so it moves to 20.
        Assert.Equal(("desert", 20), (command.Mission, command.Wave));

        // The tap focuses the field of Count and End puts the cursor behind the 5, so typing x
        // gives 5x, which Run must report.
        Tap("5");
        PressKey("end");
        _world.Input.Type("x");
        Tap("Run");
        Assert.Contains(Texts(), text => text.Content.Contains("'5x'"));
        Tap("5x");
        PressKey("end");
        PressKey("backspace");
        _world.Input.Type("0");
        Tap("Run");
        Assert.Equal("desert 20 50", command.Result);
        Assert.True(_console.IsOpen);

        // A command can run even if its drop-down has no options.
        command.HasMissions = false;
        // Escape leaves the page, so Pick opens afresh. Mission falls back to an empty string,
        // GetWaves then offers 0, and Count keeps its 50.
        PressKey("escape");
        Tap("Pick");
        Tap("Run");
        Assert.Equal(" 0 50", command.Result);
    }

    [Fact]
    public void AFailureIsLoggedAndShownAndTheConsoleStays()
    {
        // FailCommand has no fields, so the tap runs it at once. Its exception must end inside the
        // console: if it left the tick, Tap would throw here.
        Tap("Fail");
        Assert.True(_console.IsOpen);
        Assert.Contains(Texts(), text => text.Content == "Sample/Fail: There is no wave 7.");
        Assert.Contains("There is no wave 7.", _world.Log.Lines.Single());
    }

    [Fact]
    public void PagesKeepWhatWasSetAndCodeThatSetsThemCallsNobody()
    {
        var heard = new List<string>();
        var page = new ConsolePage("Page");
        var name = page.TextInput("Name", "Ann", text => heard.Add(text));
        var box = page.CheckBox("Cheap", switched: on => heard.Add($"{on}"));
        var speed = page.Slider("Speed", 1, 30, 5, value => heard.Add($"{value:0}"));
        var map = page.DropDown("Map", ["harbour", "desert"], chosen: index => heard.Add($"{index}"));
        _console.Push(page);
        Tap("Cheap");
        Tap("harbour");
        Tap("desert");
        Assert.Equal(["True", "1"], heard);
        (name.Value, box.Value, speed.Value, map.Value) = ("Zoe", false, 30, 0);
        Find("Zoe");
        Find("harbour");
        // Closing drops the page from the console, but the values live in the page object, so
        // pushing the same one shows Zoe again.
        _console.Close();
        Assert.Null(_console.Page);
        _console.Open();
        _console.Push(page);
        Tick();
        Find("Zoe");
        Assert.Equal(["True", "1"], heard);
    }

    [Fact]
    public void NothingBehindItHearsAKeyOrAFingerWhileItIsOpen()
    {
        var clicks = 0;
        var button = ((UiRect)NewCanvas("game", 20).Transform).AddButton("Play", clicked: () => clicks++);
        var target = (UiRect)button.Transform;
        for (var i = 0; i < 2; i++)
        {
            _world.Pointers.Tap(target);
            _world.Input.Write("<Keyboard>/w", true);
            Tick();
            // In round 0 the console is open and both values are 0. The backquote then closes it,
            // so in round 1 one click and the key's value 1 get through. The second backquote
            // opens it again for the check after the loop.
            Assert.Equal((i, i), (clicks, (int)_world.Input.Read("<Keyboard>/w").X));
            PressKey("backquote");
            // Otherwise the next tap would count as a double click on the console.
            _world.Tick(0.5f);
        }

        // A held key repeats; this must not close the console that it has just opened.
        Assert.True(_console.IsOpen);
        _console.Close();
        for (var i = 0; i < 3; i++)
        {
            _world.Input.Write("<Keyboard>/backquote", true);
            Tick();
        }

        Assert.True(_console.IsOpen);
    }

    [Fact]
    public void TheLogIsFilteredBySeverityAndWords()
    {
        _console.Close();
        _console.Open();
        _world.Log.Info("Ann joined");
        _world.Log.Warning("Ann is slow");
        _world.Log.Error("Bob is lost");
        for (var i = 0; i < 100; i++)
            _world.Log.Info($"step {i}");
        Tick();
        // The list follows its end.
        Find("step 99");
        // The oldest entry has no text while the list stands at its end: rows out of view don't
        // appear in Texts.
        Assert.DoesNotContain(Texts(), text => text.Content == "Ann joined");
        // The list doesn't move while a developer reads further up, and a short list can't scroll that far.
        _world.Pointers.Scroll(_console.World.Canvases.ScreenSize * new Vector2(0.7f, 0.5f), new Vector2(0, -400));
        Tick();
        _world.Log.Info("late");
        Tick();
        Assert.DoesNotContain(Texts(), text => text.Content == "late");
        // The label counts entries: Ann joined, 100 steps and late make 102. The tap hides that
        // severity, which brings the older warning and error into view.
        Tap("Info 102");
        Find("Ann is slow");
        Find("Bob is lost");
        Tap("Filter the log");
        _world.Input.Type("ann");
        Tick();
        Find("Ann is slow");
        // Both filters hold together: Bob lacks the word, and Ann joined stays hidden as an Info
        // entry.
        Assert.DoesNotContain(Texts(), text => text.Content is "Bob is lost" or "Ann joined");
        Tap("Ann is slow");
        Tap("Copy");
        Assert.Equal("Ann is slow", _world.Device.Clipboard);
        Assert.Equal("Bob is lost", Assert.Single(_world.Log.Recent, entry => entry.Type >= LogType.Error).Text);
    }

    public sealed class CountCommand : ConsoleCommand
    {
        public int Runs { get; private set; }
        public override string Path => "Sample/Count";
        public override void Execute() => Runs++;
    }

    public sealed class FailCommand : ConsoleCommand
    {
        public override string Path => "Sample/Fail";
        public override void Execute() => throw new InvalidOperationException("There is no wave 7.");
    }

    public sealed class PickCommand : ConsoleCommand
    {
        /// <summary>
        /// Options names the method that supplies the choices. A dictionary shows its keys and
        /// stores its values; an array, as for Wave, has one item for both.
        /// </summary>
        [ConsoleField(Options = nameof(GetMissions))] public string Mission = "";
        [ConsoleField(Options = nameof(GetWaves))] public int Wave;
        [ConsoleField] public int Count = 5;

        public PickCommand() => KeepOpen = true;

        public bool HasMissions { get; set; } = true;
        public string? Result { get; private set; }
        public override string Path => "Sample/Waves/Pick";

        public override void Execute() => Result = $"{Mission} {Wave} {Count}";

        private Dictionary<string, string> GetMissions() => HasMissions ? new() { ["Harbour"] = "harbour", ["Desert"] = "desert" } : [];

        /// <summary>
        /// Depends on Mission, so the choices must be asked for again when that field changes. An
        /// empty Mission still gets one option, 0.
        /// </summary>
        private int[] GetWaves() => Mission switch
        {
            "harbour" => [10, 11],
            "desert" => [20],
            _ => [0],
        };
    }
}
