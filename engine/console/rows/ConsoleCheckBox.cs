/*
 * Keeps a bool beyond the life of its check box: Show builds a box from Value, and Refresh updates
 * an existing one.
 */
namespace Engine;

public sealed class ConsoleCheckBox : ConsoleValue<bool>
{
    private CheckBox? _box;

    internal ConsoleCheckBox(string label, bool on, Action<bool>? switched) : base(label, on, switched) { }

    internal override void Show(UiRect column) => _box = column.AddCheckBox(Label, Value, Edit);

    private protected override void Refresh() => _box.OrNull()?.SetSilently(Value);
}
