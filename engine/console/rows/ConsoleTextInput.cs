/*
 * Passes edits of a text field on to the handler, while a Value set from code changes the field
 * silently.
 */
namespace Engine;

public sealed class ConsoleTextInput : ConsoleValue<string>
{
    private TextField? _field;

    internal ConsoleTextInput(string label, string text, Action<string>? edited) : base(label, text, edited) { }

    internal override void Show(UiRect column) => _field = AddLabelled(column).AddTextField(Value, changed: Edit);

    private protected override void Refresh() => _field.OrNull()?.SetSilently(Value);
}
