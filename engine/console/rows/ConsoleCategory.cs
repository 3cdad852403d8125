namespace Engine;

internal sealed class ConsoleCategory(string title) : ConsoleRow
{
    internal override void Show(UiRect column) => column.AddText(title, "body").Wraps = true;
}
