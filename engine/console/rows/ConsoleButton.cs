namespace Engine;

internal sealed class ConsoleButton(ConsolePage page, string text, Action action, string kind) : ConsoleRow
{
    internal override void Show(UiRect column) => column.AddButton(text, kind, () =>
    {
        page.Console.Tell("");
        page.Console.Try(text, action);
    });
}
