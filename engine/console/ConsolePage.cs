namespace Engine;

/// <summary>
/// A page of the developer console, with rows from top to bottom. Create it once and show it as often as needed: it
/// keeps the developer's settings. Setting a value from code calls no handler.
/// </summary>
public class ConsolePage(string title)
{
    private readonly List<ConsoleRow> _rows = [];

    public string Title { get; } = title;

    /// <summary>The console that shows it or was the last one to do so.</summary>
    public DevConsole Console { get; internal set; } = null!;

    internal IReadOnlyList<ConsoleRow> Rows => _rows;

    /// <summary>Adds a title for the next rows.</summary>
    public void Category(string title) => Add(new ConsoleCategory(title));

    public ConsoleTextInput TextInput(string label, string text = "", Action<string>? edited = null) => Add(new ConsoleTextInput(label, text, edited));

    public ConsoleSlider Slider(string label, float min, float max, float value, Action<float>? set = null) => Add(new ConsoleSlider(label, min, max, value, set));

    public ConsoleCheckBox CheckBox(string label, bool on = false, Action<bool>? switched = null) => Add(new ConsoleCheckBox(label, on, switched));

    /// <param name="chosen">Called with the index of the chosen option.</param>
    public ConsoleDropDown DropDown(string label, IReadOnlyList<string> options, int index = 0, Action<int>? chosen = null) =>
        Add(new ConsoleDropDown(label, options, index, chosen));

    /// <param name="action">Called when the button is pressed. An exception is logged and shown.</param>
    /// <param name="kind">The kind of button in the theme.</param>
    public void Button(string text, Action action, string kind = "secondary") => Add(new ConsoleButton(this, text, action, kind));

    private T Add<T>(T row) where T : ConsoleRow
    {
        _rows.Add(row);
        return row;
    }
}
