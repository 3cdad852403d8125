namespace Engine;

/// <summary>
/// The developers' window into the running program: its commands in a tree, their pages, and the log. The
/// backquote key opens and closes it; while it is open it has the pointers and the keys. It stands on a screen canvas
/// of its own, in a scene that is loaded in developer mode only: nowhere else a command exists.
/// </summary>
public sealed class DevConsole : SceneComponent
{
    /// <summary>A key that games don't need, while they may need the function keys.</summary>
    private const string Key = "backquote";

    private readonly List<ConsolePage> _pages = [];
    private readonly List<ConsoleCommand> _commands = [];
    private ConsoleWindow? _window;

    /// <summary>Sorted by their paths.</summary>
    public IReadOnlyList<ConsoleCommand> Commands => _commands;

    public bool CommandsCreated { get; private set; }

    /// <summary>Raised once, when the commands exist; then they get what they need.</summary>
    public event Action<IReadOnlyList<ConsoleCommand>>? Created;

    public bool IsOpen { get; private set; }

    /// <summary>The page on top, or none where the tree is shown.</summary>
    public ConsolePage? Page => _pages.Count > 0 ? _pages[^1] : null;

    /// <summary>
    /// Makes one object of each class of commands. Call it when the services stand that commands ask for; until then the
    /// console shows the log alone.
    /// </summary>
    public void CreateCommands()
    {
        if (CommandsCreated)
            return;
        foreach (var type in World.Content.ClassesOf<ConsoleCommand>())
        {
            Try(type.Name, () =>
            {
                var command = (ConsoleCommand)Activator.CreateInstance(type)!;
                command.Console = this;
                _commands.Add(command);
            });
        }

        _commands.Sort((one, other) => string.CompareOrdinal(one.Path, other.Path));
        CommandsCreated = true;
        Created?.Invoke(_commands);
        _window?.ShowCommands();
    }

    public void Open()
    {
        if (IsOpen)
            return;
        IsOpen = true;
        World.Input.KeyCatcher = PressKey;
        _window ??= new ConsoleWindow(this);
        _window.Show();
    }

    /// <summary>Drops all pages and hides the console.</summary>
    public void Close()
    {
        if (!IsOpen)
            return;
        IsOpen = false;
        _pages.Clear();
        World.Input.KeyCatcher = null;
        _window!.Hide();
    }

    /// <summary>Shows a page over the present one.</summary>
    public void Push(ConsolePage page)
    {
        Open();
        page.Console = this;
        _pages.Add(page);
        _window!.ShowPage(page);
    }

    /// <summary>Back to the page before, or to the tree.</summary>
    public void Pop()
    {
        if (_pages.Count > 0)
            _pages.RemoveAt(_pages.Count - 1);
        ShowProblem("");
        _window?.ShowPage(Page);
    }

    /// <summary>Shows what there is to set first; a command without any fields runs at once.</summary>
    public void Choose(ConsoleCommand command)
    {
        ShowProblem("");
        Try(command.Path, () =>
        {
            if (ConsoleField.Of(command) is { Count: > 0 } fields)
                Push(new CommandPage(command, fields));
            else
                Run(command);
        });
    }

    /// <summary>Runs a command and closes the console, unless the command fails or wants it open.</summary>
    public void Run(ConsoleCommand command)
    {
        if (Try(command.Path, command.Execute) && !command.KeepOpen)
            Close();
    }

    /// <summary>Tells the developer why nothing has happened; "" takes it away.</summary>
    internal void ShowProblem(string problem) => _window?.ShowProblem(problem);

    internal bool Try(string what, Action action)
    {
        try
        {
            action();
            return true;
        }
        catch (Exception failure)
        {
            World.Log.Exception(failure, what);
            ShowProblem($"{what}: {failure.Message}");
            return false;
        }
    }

    protected override void Frame()
    {
        if (World.Input.WasPressed($"<Keyboard>/{Key}"))
            Open();
    }

    protected override void WhenDisabled() => Close();

    private void PressKey(string key)
    {
        switch (key)
        {
            // The key that has opened it repeats while it is held.
            case Key when World.Input.Read($"<Keyboard>/{Key}") == Vector2.Zero:
                Close();
                break;
            case "escape" when _pages.Count > 0:
                Pop();
                break;
            case "escape":
                Close();
                break;
        }
    }
}
