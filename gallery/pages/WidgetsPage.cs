/*
 * Lays out a fixed sample sheet: Show puts a backdrop on the screen and then four cards, each
 * filled by its own Add method. Card returns the free room below the title, and an Add method
 * works only inside the room it is handed, so the cards do not depend on each other. Positions are
 * plain numbers from the upper left corner. Distances downwards are negated, because y grows
 * upwards here.
 */
using Engine;

namespace Gallery;

/// <summary>Every widget in each of its states.</summary>
public sealed class WidgetsPage : IPage
{
    /// <summary>
    /// Each entry gives one row of buttons in AddButtons. The room there is 328 high and four rows
    /// take 316, so a fifth needs a higher card.
    /// </summary>
    private static readonly string[] Kinds = ["primary", "secondary", "danger", "flat"];

    public string Title => "Widgets";

    public void Show(SceneObject stage, UiRect screen)
    {
        screen.AddPanel("back");
        // The numbers keep gaps of 32 between the cards: this one ends at 64 + 1080 = 1144 across
        // and 56 + 452 = 508 down, so its neighbours start at 1176 and 540. A change to one size
        // has to be carried over to the others by hand.
        AddButtons(Card(screen, "Buttons", 64, 56, 1080, 452));
        AddChoices(Card(screen, "Choices", 64, 540, 524, 484));
        AddValues(Card(screen, "Values and texts", 620, 540, 524, 484));
        AddList(Card(screen, "List", 1176, 56, 680, 968));
    }

    /// <summary>Adds a card with a title; its place is measured from the upper left corner of the screen.</summary>
    internal static UiRect Card(UiRect screen, string title, float left, float down, float width, float height)
    {
        var card = screen.AddPanel("card", title).Rect;
        // With anchors and pivot in the same corner, the position below is that of the card's own
        // upper left corner and SizeDelta is its whole size.
        card.AnchorMin = card.AnchorMax = card.Pivot = Vector2.UnitY;
        card.AnchoredPosition = new Vector2(left, -down);
        card.SizeDelta = new Vector2(width, height);
        var heading = card.AddText(title, "heading");
        // The anchors span the upper edge, so the lower inset of -76 reaches down from it: the
        // heading lies between 24 and 76 below the edge, and the room starts at 96.
        heading.Rect.Stretch(Vector2.UnitY, Vector2.One, new Insets(32, -76, 32, 24));
        var room = card.AddRect("Room");
        room.Stretch(new Insets(32, 28, 32, 96));
        return room;
    }

    private static void AddButtons(UiRect room)
    {
        string[] states = ["Normal", "Pressed", "Disabled", "Waiting"];
        for (var row = 0; row < Kinds.Length; row++)
        {
            for (var column = 0; column < states.Length; column++)
            {
                var button = room.AddButton(states[column], Kinds[row]);
                var rect = (UiRect)button.Transform;
                rect.AnchorMin = rect.AnchorMax = rect.Pivot = Vector2.UnitY;
                // Steps of 256 and 84 leave gaps of 20 around buttons of 236 by 64. The last
                // column ends at 3 * 256 + 236 = 1004, within the 1016 of the room.
                rect.AnchoredPosition = new Vector2(column * 256, -row * 84);
                rect.SizeDelta = new Vector2(236, 64);
                // "Normal" has no case, because a new button is in that state already. The press
                // is a direct call without a release after it, which keeps the button down.
                switch (states[column])
                {
                    case "Pressed": ((IPointerDown)button).PointerDown(null); break;
                    case "Disabled": button.Interactable = false; break;
                    case "Waiting": button.IsWaiting = true; break;
                }
            }
        }
    }

    private static void AddChoices(UiRect room)
    {
        var column = room.AddColumn("s");
        column.Rect.Stretch();
        column.Rect.AddCheckBox("Show damage numbers", true);
        column.Rect.AddCheckBox("Shake the camera");
        column.Rect.AddCheckBox("Not to be changed", true).Interactable = false;
        // Only the two boxes added below are given this group; the three above stay independent of
        // each other.
        var group = column.SceneObject.Add<CheckGroup>();
        foreach (var (label, isOn) in ((string, bool)[])[("Easy", false), ("As it should be", true)])
            column.Rect.AddCheckBox(label, isOn, group: group);
    }

    private static void AddValues(UiRect room)
    {
        var column = room.AddColumn("s");
        column.Rect.Stretch();
        column.Rect.AddText("Music", "small");
        column.Rect.AddSlider(0, 1, 0.65f);
        column.Rect.AddText("Effects", "small");
        column.Rect.AddSlider(0, 1, 0.25f);
        column.Rect.AddTextField("", "Your name");
        column.Rect.AddTextField("Marlena");
    }

    private static void AddList(UiRect room)
    {
        string[] rarities = ["rarityCommon", "rarityUncommon", "rarityRare", "rarityEpic", "rarityLegendary"];
        var list = room.AddList();
        // Twenty rows go through the five rarities four times, and the number on the right falls
        // from 240 to 107.
        for (var i = 0; i < 20; i++)
        {
            var row = list.Content.AddPanel("raised", "Row");
            row.SceneObject.Add<LayoutElement>().PreferredHeight = 88;
            var mark = row.Rect.AddPanel("bar", "Rarity").Rect;
            // Both anchors are on the left edge, so the insets 14 and -22 make a bar 8 wide, from
            // 14 to 22.
            mark.Stretch(Vector2.Zero, Vector2.UnitY, new Insets(14, 14, -22, 14));
            mark.SceneObject.Get<Image>()!.ColorRole = rarities[i % 5];
            var name = row.Rect.AddText($"{(i % 2 == 0 ? "Rifle" : "Helmet")} of the harbour {i + 1}");
            name.Rect.Stretch(new Insets(44, 12, 120, 0));
            name.Rect.Stretch(new Vector2(0, 0.5f), Vector2.One, new Insets(44, -4, 120, 8));
            // The label is the colour role without its prefix, as in "Epic" from "rarityEpic", so
            // each entry of rarities must start with "rarity".
            var kind = row.Rect.AddText(rarities[i % 5]["rarity".Length..], "label");
            kind.ColorRole = rarities[i % 5];
            kind.Rect.Stretch(Vector2.Zero, new Vector2(1, 0.5f), new Insets(44, 10, 120, 2));
            row.Rect.AddText($"{240 - i * 7}", "number", Align.MiddleRight).Rect.Stretch(new Insets(0, 0, 24, 0));
        }
    }
}
