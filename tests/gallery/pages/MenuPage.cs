/*
 * Lays out a sample menu in design pixels: a glow and three animated heroes, then money, tabs, a
 * mission card and the titles. Show calls one helper per group, and each helper places its widgets
 * by anchors and fixed offsets. The helpers share no state but the screen, yet some offsets depend
 * on each other across them, such as those of the mission card and the battle button.
 */
using System.Numerics;
using Engine;

namespace Gallery;

/// <summary>A menu as the game's could be: heroes in three dimensions stand between the panels.</summary>
public sealed class MenuPage : IPage
{
    public string Title => "Menu";

    public void Show(SceneObject stage, UiRect screen)
    {
        screen.AddPanel("back");
        AddLight(screen);
        AddHero(screen, "heroes/boje", -330, -260, 210, 150, 0.3f);
        AddHero(screen, "heroes/imke", 330, -260, 210, 210, 0.7f);
        AddHero(screen, "heroes/fenna", 0, -330, 290, 180, 0);
        AddMoney(screen);
        AddTabs(screen);
        AddMission(screen);
        var title = screen.AddText("Fenna", "title", Align.MiddleCenter);
        title.Rect.AnchoredPosition = new Vector2(0, -372);
        title.Style = new TextStyle(3, Color.Black.WithAlpha(0.55f));
        var rank = screen.AddText("Level 12   Power 2,480", "small", Align.MiddleCenter);
        rank.Rect.AnchoredPosition = new Vector2(0, -420);
    }

    private static void AddLight(UiRect screen)
    {
        var glow = screen.AddRect("Glow", new Vector2(900, 200)).SceneObject.Add<Image>();
        // The box itself is filled with "info 0%"; the light comes from its wide shadow in the
        // same colour at 40%.
        glow.Box = new BoxLook(Theme.BuiltIn.ColorOf("info 0%"), 999, shadowColor: Theme.BuiltIn.ColorOf("info 40%"), shadowSize: 170);
        glow.Rect.AnchoredPosition = new Vector2(0, -330);
    }

    /// <param name="size">Pixels of the design for one unit of the hero.</param>
    private static void AddHero(UiRect screen, string name, float x, float y, float size, float turn, float later)
    {
        var place = screen.AddRect("Hero");
        place.AnchoredPosition = new Vector2(x, y);
        // The copy hangs below a rect of the screen, not in the stage, so it is placed and scaled
        // in the units of the interface.
        var hero = screen.World.Copy(screen.World.Content.LoadNow<SceneObject>("characters/" + name), place);
        hero.Transform.LocalScale = new Vector3(size);
        hero.Transform.LocalRotation = Angles.FromEuler(new Vector3(-8, turn, 0));
        // Starts the animation at a different moment for each hero, so that they do not move in
        // step. A character without an Animator fails here.
        hero.Get<Animator>()!.Advance(later);
    }

    private static void AddMoney(UiRect screen)
    {
        (string, string)[] money = [("energy", "18 / 20"), ("coins", "12,450"), ("gems", "320")];
        for (var i = 0; i < money.Length; i++)
        {
            // Counts back from the right edge, so the last entry sits at -40 and the others at
            // -300 and -560. With a width of 236, a step of 260 leaves a gap of 24.
            var place = screen.AddCorner(1, 1, -40 - (2 - i) * 260, -32, 236, 64);
            place.AddPanel("pill");
            var icon = place.AddCorner(0, 0.5f, -6, 0, 72, 72).SceneObject.Add<Image>();
            icon.Sprite = screen.World.Content.LoadNow<Sprite>("pictures/currency/" + money[i].Item1);
            // The wide left inset keeps the number clear of the icon.
            place.AddText(money[i].Item2, "number", Align.MiddleCenter).Rect.Stretch(new Insets(62, 0, 20, 0));
        }
    }

    private static void AddTabs(UiRect screen)
    {
        (string, string)[] tabs = [("bag", "Shop"), ("player", "Heroes"), ("backpack", "Equipment"), ("team", "Friends"), ("settings", "Settings")];
        for (var i = 0; i < tabs.Length; i++)
        {
            var button = screen.AddButton(tabs[i].Item2, "secondary");
            var rect = (UiRect)button.Transform;
            // UnitY is (0, 1), the upper left corner. With the pivot there too, the offsets below
            // measure from corner to corner, and downwards is negative.
            rect.AnchorMin = rect.AnchorMax = rect.Pivot = Vector2.UnitY;
            // The first tab is at -150 and the fifth at -566; a height of 84 leaves 20 between
            // them.
            rect.AnchoredPosition = new Vector2(40, -150 - i * 104);
            rect.SizeDelta = new Vector2(320, 84);
            var label = rect.SceneObject.GetBelow<Text>()!;
            label.Align = Align.MiddleLeft;
            label.Rect.Stretch(new Insets(92, 0, 12, 0));
            var icon = rect.AddCorner(0, 0.5f, 24, 0, 48, 48).SceneObject.Add<Image>();
            icon.Sprite = screen.World.Content.LoadNow<Sprite>("icons/" + tabs[i].Item1);
            // Lets a press on the icon reach the button behind it.
            icon.TakesPointer = false;
        }
    }

    private static void AddMission(UiRect screen)
    {
        // Sits 24 above the battle button, whose top is at 48 + 116 = 164. Change the two
        // together.
        var card = screen.AddCorner(1, 0, -40, 188, 440, 400);
        card.AddPanel("card");
        // Both anchors lie on the top edge of the card, so the negative inset reaches down from
        // it: the line spans 24 to 52 below the edge, and the heading 52 to 100.
        card.AddText("Next mission", "label").Rect.Stretch(Vector2.UnitY, Vector2.One, new Insets(28, -52, 28, 24));
        card.AddText("The old harbour", "heading").Rect.Stretch(Vector2.UnitY, Vector2.One, new Insets(28, -100, 28, 52));
        var about = card.AddText("Hold the quay for ten waves. The containers give cover, the barrels do not.", "soft");
        about.Align = Align.UpperLeft;
        about.Rect.Stretch(new Insets(28, 120, 28, 116));
        for (var i = 0; i < 3; i++)
        {
            var star = card.AddCorner(0, 0, 28 + i * 72, 28, 60, 60).SceneObject.Add<Image>();
            star.Sprite = screen.World.Content.LoadNow<Sprite>("icons/star");
            // Two of the three stars appear as earned, the last one as empty.
            star.ColorRole = i < 2 ? "accent" : "surfaceHigh";
        }

        var battle = (UiRect)screen.AddButton("Battle").Transform;
        // UnitX is (1, 0), the lower right corner, so the button lines up with the card above it.
        battle.AnchorMin = battle.AnchorMax = battle.Pivot = Vector2.UnitX;
        battle.AnchoredPosition = new Vector2(-40, 48);
        battle.SizeDelta = new Vector2(440, 116);
        battle.SceneObject.GetBelow<Text>()!.Size = 52;
    }
}
