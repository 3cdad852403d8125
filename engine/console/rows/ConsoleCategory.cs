namespace Engine;

internal sealed class ConsoleCategory(string title) : ConsoleRow
{
    internal override void Show(UiRect column)
    {
        var isFirst = column.ChildCount == 0;
        var row = column.AddColumn();
        // Sets it apart from the rows of the category before.
        if (!isFirst)
            row.Padding = new Insets(0, 0, 0, Theme.BuiltIn.Spacing("l"));
        var text = row.Rect.AddText(title);
        text.Weight = FaceWeight.Bold;
        text.Wraps = false;
        text.Fit = TextFit.Shrink;
    }
}
