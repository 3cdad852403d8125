/*
 * Lists the game's icons with their names, and the currency pictures below them, on a plain
 * background. Show collects both sets from the content's addresses, so new pictures turn up by
 * themselves. The local Add makes one image and serves both cards.
 */
using Engine;

namespace Gallery;

/// <summary>All icons in the two sizes that the game uses, and the pictures with colours of their own.</summary>
public sealed class IconsPage : IPage
{
    private const int Columns = 16;

    public string Title => "Icons";

    public void Show(SceneObject stage, UiRect screen)
    {
        screen.AddPanel("back");
        var content = stage.World.Content;
        var icons = content.Addresses.Where(address => address.StartsWith("icons/", StringComparison.Ordinal)).ToArray();
        var room = WidgetsPage.Card(screen, "Icons", 64, 56, 1792, 712);
        for (var i = 0; i < icons.Length; i++)
        {
            var place = room.AddRect(icons[i], new Vector2(108, 96));
            place.AnchorMin = place.AnchorMax = place.Pivot = Vector2.UnitY;
            // Negative whole numbers are cut towards zero, so the first sixteen icons share row 0
            // and icon 17 lands at (108, -98). Eight rows would need 784 of the card's 712, so
            // there is room for seven rows, or 112 icons, at most.
            place.AnchoredPosition = new Vector2(i % Columns * 108, -i / Columns * 98);
            Add(place, icons[i], 0, 12, 56);
            var name = icons[i][(icons[i].LastIndexOf('/') + 1)..];
            place.AddText(name, "label", Align.MiddleCenter).Rect.Stretch(Vector2.Zero, Vector2.UnitX, new Insets(4, 0, 4, -26));
        }

        var money = WidgetsPage.Card(screen, "Currencies", 64, 800, 1792, 224);
        var pictures = content.Addresses.Where(address => address.StartsWith("pictures/currency/", StringComparison.Ordinal)).ToArray();
        for (var i = 0; i < pictures.Length; i++)
        {
            // Centres the row for any number of pictures: three of them stand at -72, 0 and 72.
            var x = (i - (pictures.Length - 1) / 2f) * 72;
            Add(money, pictures[i], x, 20, 64);
            Add(money, pictures[i], x, -36, 36);
        }

        static void Add(UiRect parent, string address, float x, float y, float size)
        {
            var icon = parent.AddRect("Icon", new Vector2(size)).SceneObject.Add<Image>();
            icon.Sprite = parent.World.Content.LoadNow<Sprite>(address);
            icon.Rect.AnchoredPosition = new Vector2(x, y);
        }
    }
}
