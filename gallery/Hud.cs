using Engine;

namespace Gallery;

/// <summary>What a player has before his eyes in a battle, as a picture: nothing in it works.</summary>
internal static class Hud
{
    private static readonly (string Name, string Role, float Health)[] Team = [("Marlena", "info", 0.86f), ("Old Tom", "accent", 0.42f), ("Ines", "good", 1), ("You", "text", 0.7f)];

    public static void Build(UiRect screen)
    {
        AddWave(screen.AddCorner(0.5f, 1, 0, -24, 620, 100));
        for (var i = 0; i < Team.Length; i++)
            AddMate(screen.AddCorner(0, 1, 32, -32 - i * 92, 360, 80), Team[i].Name, Team[i].Role, Team[i].Health);
        AddMap(screen.AddCorner(1, 1, -32, -32, 260, 260));
        (string, string)[] news = [("Marlena", "Riveter"), ("You", "Picker"), ("Ines", "Surveyor"), ("You", "Hauler")];
        for (var i = 0; i < news.Length; i++)
            AddNews(screen.AddCorner(1, 1, -32, -316 - i * 50, 340, 42), news[i].Item1, news[i].Item2);
        (string, string, float)[] abilities = [("grenade", "2", 0.65f), ("shield", "3", 0), ("fire", "1", 0.3f)];
        for (var i = 0; i < abilities.Length; i++)
            AddAbility(screen.AddCorner(1, 0, -48 - (2 - i) * 148, 48, 128, 128), abilities[i].Item1, abilities[i].Item2, abilities[i].Item3);
        AddSelf(screen.AddCorner(0.5f, 0, 0, 40, 560, 104));
        AddEffects(screen.AddCorner(0, 0, 32, 40, 420, 64));
    }

    private static Image Icon(UiRect parent, string name, float size, string role = "text")
    {
        var icon = parent.AddRect(name, new Vector2(size)).SceneObject.Add<Image>();
        icon.Sprite = parent.World.Content.LoadNow<Sprite>("icons/" + name);
        icon.ColorRole = role;
        icon.TakesPointer = false;
        return icon;
    }

    private static void Bar(UiRect place, float value, string role)
    {
        place.AddPanel("barBack");
        var room = place.AddRect("Room");
        room.Stretch(new Insets(4));
        var bar = room.AddPanel("bar");
        bar.ColorRole = role;
        bar.Rect.Stretch(Vector2.Zero, new Vector2(value, 1));
    }

    private static void AddWave(UiRect place)
    {
        place.AddPanel("pill");
        place.AddCorner(0, 0.5f, 28, 18, 200, 40).AddText("Wave 7", "heading").Rect.Stretch();
        Icon(place.AddCorner(1, 0.5f, -130, 18, 40, 40), "skull", 36, "bad");
        place.AddCorner(1, 0.5f, -24, 18, 100, 40).AddText("18", "number").Rect.Stretch();
        Bar(place.AddCorner(0.5f, 0, 0, 14, 564, 20), 0.62f, "accent");
    }

    private static void AddMate(UiRect place, string name, string role, float health)
    {
        place.AddPanel("pill");
        var face = place.AddCorner(0, 0.5f, 8, 0, 64, 64).AddPanel("badge");
        face.Box = new BoxLook(Theme.BuiltIn.ColorOf("surfaceHigh"), 999, stroke: 4, strokeColor: Theme.BuiltIn.ColorOf(role));
        Icon(face.Rect, "player", 36);
        place.AddCorner(0, 0.5f, 88, 14, 200, 32).AddText(name, "small").Rect.Stretch();
        Bar(place.AddCorner(0, 0.5f, 88, -16, 250, 20), health, health < 0.5f ? "bad" : "good");
    }

    private static void AddMap(UiRect place)
    {
        place.AddPanel("well");
        var random = new Random(5);
        for (var i = 0; i < 24; i++)
        {
            var dot = place.AddCorner(0, 0, 20 + random.NextSingle() * 210, 20 + random.NextSingle() * 210, 12, 12).AddPanel("bar");
            dot.ColorRole = i < 4 ? "info" : "bad";
        }

        place.AddCorner(0.5f, 0, 0, 8, 100, 28).AddText("04:12", "label", Align.MiddleCenter).Rect.Stretch();
    }

    private static void AddNews(UiRect place, string who, string whom)
    {
        place.AddPanel("pill");
        place.AddCorner(0, 0.5f, 20, 0, 130, 30).AddText(who, "label").Rect.Stretch();
        Icon(place, "target", 26, "textSoft");
        place.AddCorner(1, 0.5f, -20, 0, 130, 30).AddText(whom, "label", Align.MiddleRight).Rect.Stretch();
    }

    private static void AddAbility(UiRect place, string icon, string key, float wait)
    {
        var round = place.AddPanel("secondary");
        round.Box = new BoxLook(Theme.BuiltIn.ColorOf("#3F5488"), 999, Theme.BuiltIn.ColorOf("#263558"), 4, Theme.BuiltIn.ColorOf("white 25%"), Theme.BuiltIn.ColorOf("black 40%"), 12, new Vector2(0, -6));
        Icon(place, icon, 68, wait > 0 ? "text 30%" : "text");
        if (wait > 0)
        {
            var veil = place.AddPanel("veil");
            veil.Box = new BoxLook(Theme.BuiltIn.ColorOf("black 62%"), 999);
            veil.FillFrom = FillFrom.Around;
            veil.Fill = wait;
            place.AddText($"{wait * 12:0}", "title", Align.MiddleCenter).Rect.Stretch();
        }

        var cap = place.AddCorner(0.5f, 0, 0, -12, 36, 36);
        cap.AddPanel("raised");
        cap.AddText(key, "label", Align.MiddleCenter).Rect.Stretch();
    }

    private static void AddSelf(UiRect place)
    {
        place.AddPanel("pill");
        Icon(place.AddCorner(0, 0.5f, 24, 16, 40, 40), "heart", 36, "bad");
        Bar(place.AddCorner(0, 0.5f, 76, 16, 330, 30), 0.7f, "good");
        var health = place.AddCorner(0, 0.5f, 76, 16, 330, 30).AddText("840 / 1200", "small", Align.MiddleCenter);
        health.ColorRole = "text";
        health.Rect.Stretch();
        Icon(place.AddCorner(1, 0.5f, -98, 16, 40, 40), "ammo", 34, "accent");
        place.AddCorner(1, 0.5f, -24, 16, 70, 40).AddText("24", "number", Align.MiddleRight).Rect.Stretch();
        for (var i = 0; i < 24; i++)
            place.AddCorner(0, 0, 28 + i * 21.3f, 16, 16, 12).AddPanel("bar").ColorRole = i < 17 ? "accent" : "surfaceHigh";
    }

    private static void AddEffects(UiRect place)
    {
        string[] icons = ["speed", "bolt", "shield", "heal", "eye"];
        for (var i = 0; i < icons.Length; i++)
        {
            var cell = place.AddCorner(0, 0, i * 76, 0, 64, 64);
            cell.AddPanel("well");
            Icon(cell, icons[i], 40, i % 2 == 0 ? "info" : "accent");
            Bar(cell.AddCorner(0.5f, 0, 0, -8, 60, 12), 1 - i * 0.18f, "info");
        }
    }
}
