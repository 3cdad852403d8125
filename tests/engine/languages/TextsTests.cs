/*
 * Checks how terms become text in the chosen language, both through Texts directly and through
 * LocalText components that write into the Text on their own scene object. The constructor gives
 * the canvas's world English and German tables and a disabled third language; most tests switch
 * Language on that fixture and read the outcome. The others build a world of their own, because
 * they need another device language or their own content.
 */
namespace Engine.Tests;

public sealed class TextsTests : IDisposable
{
    private readonly TestCanvas _canvas = new();
    private readonly Texts _texts;

    public TextsTests()
    {
        _texts = _canvas.World.Texts;
        _texts.Source = new TextSource(
            new LanguageTexts("English", new TextTable(new() { ["Wave"] = "Wave {COUNT} of {TOTAL}", ["Days"] = "days", ["Only/English"] = "only here" })),
            new LanguageTexts("Klingon") { Enabled = false },
            new LanguageTexts("Deutsch", new TextTable(new() { ["Wave"] = "Welle {COUNT} von {TOTAL}", ["Days"] = "Tage" })));
    }

    public void Dispose() => _canvas.Dispose();

    private LocalText New() => _canvas.New<Text>(_canvas.Screen, 100, 30).SceneObject.Add<LocalText>();

    private static string Shown(LocalText text) => text.Get<Text>()!.Content;

    [Fact]
    public void LocalTextsFollowTheLanguageAndKeepTheirValues()
    {
        Assert.Equal(["English", "Deutsch"], _texts.Languages);
        var (wave, sleeping, byHand) = (New(), New(), New());
        // The value of COUNT contains {TOTAL} itself and must come out untouched: values are put
        // in once and not searched for further placeholders. TOTAL is stored as a term, so it
        // follows the language, "days" first and "Tage" later.
        wave.Set("COUNT", "<color=#FF0000>{TOTAL}</color>", refresh: false);
        wave.Set("TOTAL", "Days", refresh: false, translate: true);
        Assert.Equal("", Shown(wave));
        wave.Term = "Wave";
        Assert.Equal("Wave <color=#FF0000>{TOTAL}</color> of days", Shown(wave));

        // An inactive text still shows a newly set term, and once it is active again it has caught
        // up with the language change.
        sleeping.SceneObject.Active = false;
        sleeping.Term = "Days";
        Assert.Equal("days", Shown(sleeping));
        byHand.Term = "Days";
        // Switched off, the component must leave the Text alone, or the language change below
        // would overwrite what was written by hand.
        byHand.SwitchedOn = false;
        byHand.Get<Text>()!.Content = "by hand";

        _texts.Language = "Deutsch";
        Assert.Equal("Welle <color=#FF0000>{TOTAL}</color> von Tage", Shown(wave));
        Assert.Equal("by hand", Shown(byHand));
        sleeping.SceneObject.Active = true;
        Assert.Equal("Tage", Shown(sleeping));
        wave.Term = "";
        Assert.Equal("", Shown(wave));
    }

    /// <summary>
    /// "de" finds the language with that code, "fr" matches none and gets English, and an explicit
    /// choice wins over the device.
    /// </summary>
    [Theory]
    [InlineData("de", "", "Deutsch")]
    [InlineData("fr", "", "English")]
    [InlineData("de", "English", "English")]
    public void AFirstStartSpeaksAsTheSystemDoes(string system, string chosen, string expected)
    {
        using var world = new World(new WorldSettings { Device = new TestDevice { Language = system } });
        world.Texts.Source = new TextSource(new LanguageTexts("English") { Code = "en" }, new LanguageTexts("Deutsch") { Code = "de" });
        if (chosen.Length > 0)
            world.Texts.Language = chosen;
        Assert.Equal(expected, world.Texts.Language);
    }

    [Fact]
    public void TheTextsInContentAreThereWithoutAnyonesDoing()
    {
        var files = new ContentTexts
        {
            ["texts.json"] = """{ "type": "TextSource", "languages": [ { "name": "English", "tables": ["texts/english/*"] } ] }""",
            ["texts/english/shop.json"] = """{ "type": "TextTable", "texts": { "Shop/Buy": "Buy" } }""",
            ["offer.json"] = """{ "name": "Offer", "sizeDelta": [200, 40], "components": [ { "type": "Text" }, { "type": "LocalText", "term": "Shop/Buy" } ] }""",
        };
        using var world = new World(new WorldSettings { Content = new Content([files]) });
        Assert.Equal("Buy", Shown(world.Copy(world.Content.LoadNow<SceneObject>("offer")).Get<LocalText>()!));
    }

    [Fact]
    public void AnUnknownTermShowsItselfAndTheChoiceIsKept()
    {
        Assert.Equal("Connection error", _texts.Translate("Connection error"));
        Assert.Equal("Wave 2 of {TOTAL}", _texts.Translate("Wave", ("COUNT", "2")));
        _texts.Language = "Deutsch";
        // Translate falls back to English where the German table lacks the term, whereas
        // TryTranslate looks only in the language it is asked for.
        Assert.Equal("only here", _texts.Translate("Only/English"));
        Assert.False(_texts.TryTranslate("Only/English", "Deutsch", out _));
        Assert.True(_texts.TryTranslate("Days", "English", out var days) && days == "days");
        Assert.Throws<ArgumentException>(() => _texts.Language = "Klingon");
        // A Term has no world of its own, so it becomes text through the world that is entered at
        // that moment.
        using (_canvas.World.Enter())
            Assert.Equal("3 Tage", $"3 {new Term("Days")}");

        // The new world shares only the saved values and the source, so "Deutsch" can only come
        // from the saved choice.
        using var next = new World(new WorldSettings { Saved = _canvas.World.Saved });
        next.Texts.Source = _texts.Source;
        Assert.Equal("Deutsch", next.Texts.Language);
    }
}
