/*
 * Shows the theme's text on three cards: roles, styles and behaviour in narrow rows. Show fills
 * the cards from top to bottom, the first and third through columns that place their children.
 * AddStyled places the samples of the second card by hand, because that card has no column.
 */
using Engine;

namespace Gallery;

/// <summary>All roles of text; outlines, glow, tags, and how long texts behave.</summary>
public sealed class TypePage : IPage
{
    private static readonly string[] Roles = ["display", "title", "heading", "body", "soft", "small", "label", "button", "number"];

    public string Title => "Type";

    public void Show(SceneObject stage, UiRect screen)
    {
        screen.AddPanel("back");
        var roles = WidgetsPage.Card(screen, "Roles", 64, 56, 920, 968);
        var column = roles.AddColumn("l");
        column.Rect.Stretch();
        // The caption is the role itself with a capital first letter, so an entry must have at
        // least one character.
        foreach (var role in Roles)
            column.Rect.AddText($"{char.ToUpperInvariant(role[0])}{role[1..]} 0123", role);
        column.Rect.AddText("The harbour sleeps, and nobody sees the lights beyond the pier. Whoever holds the quay until morning has earned his breakfast.", "soft");

        var styles = WidgetsPage.Card(screen, "Styles", 1016, 56, 840, 452);
        // Added before the samples, so that it lies behind them.
        styles.AddPanel("primary").Rect.Stretch();
        AddStyled(styles, 0, "Outline", new TextStyle(5, Theme.BuiltIn.ColorOf("back")));
        AddStyled(styles, 1, "Glow", new TextStyle(0, default, 14, Color.White));
        AddStyled(styles, 2, "Both", new TextStyle(4, Theme.BuiltIn.ColorOf("badLow"), 12, Theme.BuiltIn.ColorOf("back")));

        var fits = WidgetsPage.Card(screen, "Tags and room", 1016, 540, 840, 484);
        var rows = fits.AddColumn("m");
        rows.Rect.Stretch();
        rows.Rect.AddText("<color=#3DDC84>12 hits</color> and <color=#FF6257>3 misses</color>, <mspace=24>04:59</mspace> left", "heading");
        // Walks through the enum itself, so a new way of fitting gets its own row without a change
        // here.
        foreach (var fit in Enum.GetValues<TextFit>())
        {
            var room = rows.Rect.AddPanel("well", fit.ToString());
            // The text is stretched to its well and can't give it a height, so the column needs
            // this one.
            room.SceneObject.Add<LayoutElement>().PreferredHeight = 72;
            var text = room.Rect.AddText($"{fit}: far more words than there will ever be room for in such a short line", "body");
            text.Rect.Stretch(new Insets(20, 0));
            (text.Fit, text.Wraps) = (fit, fit == TextFit.Overflow);
            // Cuts off whatever leaves the well. Without it, the text with Overflow, the only one
            // that wraps, could run into the rows next to it.
            room.SceneObject.Add<RectMask>();
        }
    }

    private static void AddStyled(UiRect room, int row, string label, TextStyle style)
    {
        var text = room.AddText($"{label} 1,250", "title", Align.MiddleCenter);
        text.Style = style;
        // The rows 0, 1 and 2 sit at 96, 0 and -96, which centres exactly three samples.
        text.Rect.AnchoredPosition = new Vector2(0, 96 - row * 96);
    }
}
