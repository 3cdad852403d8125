/*
 * Clears the last problem before the action runs, so that a new failure stays visible.
 */
namespace Engine;

internal sealed class ConsoleButton(ConsolePage page, string text, Action action, string kind) : ConsoleRow
{
    internal override void Show(UiRect column) => column.AddButton(text, kind, () =>
    {
        page.Console.ShowProblem("");
        page.Console.Try(text, action);
    });
}
