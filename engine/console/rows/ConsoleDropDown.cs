namespace Engine;

/// <summary>A choice among texts; its value is the index, -1 while there are none.</summary>
public sealed class ConsoleDropDown : ConsoleValue<int>
{
    private DropDown? _dropDown;

    internal ConsoleDropDown(string label, IReadOnlyList<string> options, int index, Action<int>? chosen)
        : base(label, options.Count > 0 ? index : -1, chosen) => Options = options;

    public IReadOnlyList<string> Options { get; private set; }

    /// <summary>Sets other options, without calling the handler.</summary>
    public void SetOptions(IReadOnlyList<string> options, int index)
    {
        Options = options;
        Value = options.Count > 0 ? index : -1;
    }

    internal override void Show(UiRect column) => _dropDown = AddLabelled(column).AddDropDown(Options, Value, Edit);

    private protected override void Refresh() => _dropDown.OrNull()?.SetSilently(Options, Value);
}
