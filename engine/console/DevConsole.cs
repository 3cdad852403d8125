namespace Engine;

/// <summary>
/// A window for developers, with a tree of commands, their pages, and the log. The backquote key opens and closes it.
/// While it is open, it gets all input. It has a screen canvas of its own, in a scene that is only loaded in developer
/// mode.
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

    /// <summary>Raised once, when the commands have been created, so that the game can inject them.</summary>
    public event Action<IReadOnlyList<ConsoleCommand>>? Created;

    public bool IsOpen { get; private set; }

    /// <summary>The page that is shown; null for the tree.</summary>
    public ConsolePage? Page => _pages.Count > 0 ? _pages[^1] : null;

    /// <summary>
    /// Creates an object of each class of commands. Call it when the services exist that commands need. Until then, the
    /// console only shows the log.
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

    /// <summary>Removes all pages and hides the console.</summary>
    public void Close()
    {
        if (!IsOpen)
            return;
        IsOpen = false;
        _pages.Clear();
        World.Input.KeyCatcher = null;
        _window!.Hide();
    }

    /// <summary>Shows a page. <see cref="Pop"/> returns to the current one.</summary>
    public void Push(ConsolePage page)
    {
        Open();
        page.Console = this;
        _pages.Add(page);
        _window!.ShowPage(page);
    }

    /// <summary>Returns to the previous page, or to the tree.</summary>
    public void Pop()
    {
        if (_pages.Count > 0)
            _pages.RemoveAt(_pages.Count - 1);
        ShowProblem("");
        _window?.ShowPage(Page);
    }

    /// <summary>Shows the fields of a command. Without any fields, it runs at once.</summary>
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

    /// <summary>Shows why nothing has happened; "" hides the message.</summary>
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
