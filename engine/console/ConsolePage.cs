namespace Engine;

/// <summary>
/// A page of the developer console, made of rows from top to bottom. Build it once and push it again as often as
/// needed: what the developer has set stays. Setting a row's value from code calls no handler.
/// </summary>
public class ConsolePage(string title)
{
    private readonly List<ConsoleRow> _rows = [];

    public string Title { get; } = title;

    /// <summary>The one that shows it, or did so last.</summary>
    public DevConsole Console { get; internal set; } = null!;

    internal IReadOnlyList<ConsoleRow> Rows => _rows;

    /// <summary>A title for the rows that follow.</summary>
    public void Category(string title) => Add(new ConsoleCategory(title));

    public ConsoleTextInput TextInput(string label, string text = "", Action<string>? edited = null) => Add(new ConsoleTextInput(label, text, edited));

    public ConsoleSlider Slider(string label, float min, float max, float value, Action<float>? set = null) => Add(new ConsoleSlider(label, min, max, value, set));

    public ConsoleCheckBox CheckBox(string label, bool on = false, Action<bool>? switched = null) => Add(new ConsoleCheckBox(label, on, switched));

    /// <param name="chosen">Hears the index of the option.</param>
    public ConsoleDropDown DropDown(string label, IReadOnlyList<string> options, int index = 0, Action<int>? chosen = null) =>
        Add(new ConsoleDropDown(label, options, index, chosen));

    /// <param name="action">Its failure is logged and shown.</param>
    /// <param name="kind">Its looks in the theme.</param>
    public void Button(string text, Action action, string kind = "secondary") => Add(new ConsoleButton(this, text, action, kind));

    private T Add<T>(T row) where T : ConsoleRow
    {
        _rows.Add(row);
        return row;
    }
}
