namespace Engine;

/// <summary>A row of a console page. It lasts as long as the page; its widgets go whenever the page is left.</summary>
public abstract class ConsoleRow
{
    internal abstract void Show(UiRect column);
}
