/*
 * Draws the theme as two cards of samples: a swatch for each colour role and a box for each panel
 * look. Show walks through the two name lists, and Cell turns an index into a place in a grid. A
 * name is both the key for the look and the caption under or on the sample, so a new entry in a
 * list needs no other code as long as the grid has room.
 */
using Engine;

namespace Gallery;

/// <summary>The colours of the theme by their roles, and the panels made of them.</summary>
public sealed class ColorsPage : IPage
{
    private static readonly string[] Colors =
    [
        "back", "surfaceLow", "surface", "surfaceHigh", "text", "textSoft", "textFaint", "accent", "accentLow", "good", "goodLow", "bad", "badLow",
        "info", "infoLow", "rarityCommon", "rarityUncommon", "rarityRare", "rarityEpic", "rarityLegendary",
    ];

    private static readonly string[] Panels =
        ["card", "raised", "header", "well", "pill", "outline", "primary", "secondary", "danger", "disabled", "flatPressed", "badge", "checked"];

    public string Title => "Colours";

    public void Show(SceneObject stage, UiRect screen)
    {
        screen.AddPanel("back");
        var colors = WidgetsPage.Card(screen, "Colours", 64, 56, 1792, 476);
        for (var i = 0; i < Colors.Length; i++)
        {
            // Ten columns of 172 take 1720 of the card's 1792, and the twenty colours fill two
            // rows.
            var place = Cell(colors, i, 10, 172, 176);
            var swatch = place.AddPanel("bar");
            swatch.Box = new BoxLook(Theme.BuiltIn.ColorOf(Colors[i]), 16, stroke: 2, strokeColor: Theme.BuiltIn.ColorOf("line"));
            swatch.Rect.Stretch(new Insets(0, 48, 12, 0));
            place.AddText(Colors[i], "label").Rect.Stretch(Vector2.Zero, Vector2.UnitX, new Insets(2, 14, 0, -38));
        }

        var panels = WidgetsPage.Card(screen, "Panels", 64, 564, 1792, 460);
        for (var i = 0; i < Panels.Length; i++)
        {
            var place = Cell(panels, i, 7, 246, 164);
            place.AddPanel(Panels[i]).Rect.Stretch(new Insets(0, 24, 24, 0));
            place.AddText(Panels[i], "small", Align.MiddleCenter).Rect.Stretch(new Insets(0, 24, 24, 0));
        }
    }

    private static UiRect Cell(UiRect room, int index, int columns, float width, float height)
    {
        var place = room.AddRect("Cell", new Vector2(width, height));
        place.AnchorMin = place.AnchorMax = place.Pivot = Vector2.UnitY;
        // Division cuts towards zero, so -index / columns is 0 for the whole first row. Index 13
        // of 10 columns with cells of 172 by 176 lands at (516, -176).
        place.AnchoredPosition = new Vector2(index % columns * width, -index / columns * height);
        return place;
    }
}
