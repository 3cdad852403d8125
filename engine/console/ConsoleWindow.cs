/*
 * Builds the console's widgets once and then switches what the left side shows. DevConsole owns
 * the stack of pages and calls in here after each change; Show starts at the tree, and Push then
 * replaces it with the page. The widgets of a page live only until the next ShowPage, while its
 * ConsoleRow objects keep the values and build new widgets from them. Problems appear below the
 * tree or page, and the log stays on the right.
 */
namespace Engine;

/// <summary>The widgets of the console: on the left the commands or the current page, on the right the log.</summary>
internal sealed class ConsoleWindow
{
    private const float HeaderHeight = 88;
    private const float LeftWidth = 600;

    private readonly UiRect _root;
    private readonly CommandTree _tree;
    private readonly UiRect _page;
    private readonly Text _pageTitle;
    private readonly ScrollView _rows;
    private readonly Text _problem;

    public ConsoleWindow(DevConsole console)
    {
        _root = ((UiRect)console.Transform).AddPanel("veil", "Window").Rect;
        var card = _root.AddPanel("card").Rect;
        var (edge, inset) = (Theme.BuiltIn.Spacing("xl"), Theme.BuiltIn.Spacing("l"));
        card.Stretch(new Insets(edge));
        AddHeader(card, console, inset);

        var left = card.AddColumn();
        // Both anchors lie on the left edge, so the negative right inset puts the right side at
        // inset + 600: the column is 600 wide. The log starts one more inset further on.
        left.Rect.Stretch(Vector2.Zero, Vector2.UnitY, new Insets(inset, inset, -inset - LeftWidth, HeaderHeight));
        _tree = new CommandTree(left.Rect, console);
        _page = left.Rect.AddColumn().Rect;
        Grow(_page);
        var title = _page.AddRow();
        title.Rect.AddButton("←", "secondary", console.Pop);
        _pageTitle = title.Rect.AddText("", "heading");
        Grow(_pageTitle.Rect);
        _rows = _page.AddList("l");
        Grow(_rows.Viewport);
        _problem = left.Rect.AddText("", "small");
        _problem.ColorRole = "bad";
        // Messages of exceptions may contain markup characters, which must appear as they are.
        _problem.Markup = false;

        var right = card.AddRect("Log");
        right.Stretch(new Insets(2 * inset + LeftWidth, inset, inset, HeaderHeight));
        right.SceneObject.Add<LogView>();
        ShowProblem("");
    }

    public void Show()
    {
        _root.SceneObject.Active = true;
        ShowPage(null);
    }

    /// <summary>
    /// Needed when the window was built before CreateCommands ran.
    /// </summary>
    public void ShowCommands() => _tree.Fill();

    public void Hide()
    {
        _root.SceneObject.Active = false;
        // Otherwise the old message would still be there at the next opening.
        ShowProblem("");
    }

    /// <param name="page">Null for the tree.</param>
    public void ShowPage(ConsolePage? page)
    {
        // Rows of the last page also remain after Hide, so they are removed even when the tree is
        // next.
        foreach (var row in _rows.Content.SceneObject.Children)
            row.Destroy();
        _page.SceneObject.Active = page is not null;
        if (page is null)
        {
            _tree.Show();
            return;
        }

        _tree.Hide();
        _pageTitle.Content = page.Title;
        foreach (var row in page.Rows)
            row.Show(_rows.Content);
        // One is the top of the list, so a page doesn't inherit the scroll position of the one
        // before.
        _rows.Position = Vector2.One;
    }

    /// <param name="problem">"" hides the last one.</param>
    public void ShowProblem(string problem)
    {
        _problem.Content = problem;
        _problem.SceneObject.Active = problem != "";
    }

    /// <summary>Lets an element of a row or column fill the space that the others leave.</summary>
    public static void Grow(UiRect element) => element.SceneObject.Add<LayoutElement>().Grow = 1;

    private static void AddHeader(UiRect card, DevConsole console, float inset)
    {
        var header = card.AddRow();
        header.Rect.Stretch(Vector2.UnitY, Vector2.One, new Insets(inset, -HeaderHeight, inset, 0));
        Grow(header.Rect.AddText("Developer console", "heading").Rect);
        header.Rect.AddButton("×", "flat", console.Close).GetBelow<Text>()!.Role = "heading";
    }
}
