namespace Engine;

/// <summary>A row of a console page. Its widgets are created whenever the page is shown.</summary>
public abstract class ConsoleRow
{
    internal abstract void Show(UiRect column);
}
