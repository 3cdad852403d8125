/*
 * Reads small panels written as JSON, puts them on a screen canvas and compares the places they
 * get with numbers worked out by hand. Stand loads and copies a panel, and AreaOf turns the
 * corners of an element back into interface units, counted from the lower left. Other tests let
 * the content check itself and compare the errors it reports, or drag the bar of a list. The
 * expected numbers rest on the spacings of the theme: s is 8, m is 16, l is 24 and edge is 48.
 */
namespace Engine.Tests;

/// <summary>Compares the words that describe an interface in a file with the resulting places on the screen.</summary>
public sealed class ScreenLanguageTests : IDisposable
{
    private readonly TestCanvas _canvas = new();

    public void Dispose() => _canvas.Dispose();

    /// <summary>
    /// What is loaded serves as a template: the copy below the screen is what gets laid out.
    /// </summary>
    private UiRect Stand(string json) =>
        (UiRect)_canvas.World.Copy(ContentTests.Read(new() { ["panel.json"] = json }).LoadNow<SceneObject>("panel"), _canvas.Screen).Transform;

    /// <summary>Left, bottom, width and height on a screen of 1920 × 1080.</summary>
    private string AreaOf(UiRect rect)
    {
        // Corners are in pixels, so they are divided by the scale before they are compared with
        // sizes from the file.
        var (corners, scale) = (rect.Corners, _canvas.World.Canvases.Scale);
        var (from, to) = (corners.LowerLeft / scale, corners.UpperRight / scale);
        return FormattableString.Invariant($"{from.X:0} {from.Y:0} {to.X - from.X:0} {to.Y - from.Y:0}");
    }

    /// <summary>
    /// In the rows, a margin of "m s" takes 16 from left and right and 8 from top and bottom, which
    /// leaves 1888 × 1064. The column is as high as 100 + 60, a gap of 16 and twice the padding of
    /// 24, so 224, and begins at 1080 - 224 = 856.
    /// </summary>
    [Theory]
    [InlineData("covers its parent", """ "place": "fill" """, "0 0 1920 1080")]
    [InlineData("less a margin", """ "place": "fill", "margin": "m s" """, "16 8 1888 1064")]
    [InlineData("each corner keeps its distance", """ "place": "top right", "margin": "edge", "width": 400, "height": 100 """, "1472 932 400 100")]
    [InlineData("the middle needs none", """ "place": "center", "margin": "edge", "size": 100 """, "910 490 100 100")]
    [InlineData("a strip", """ "place": "along bottom", "margin": "m", "height": 100 """, "16 16 1888 100")]
    [InlineData("a part of the parent", """ "place": "along bottom", "height": "50%" """, "0 0 1920 540")]
    [InlineData("half of the screen on the right", """ "place": "right", "width": "25%", "height": "100%" """, "1440 0 480 1080")]
    [InlineData("as large as what it holds", """ "place": "top left", "column": "m", "padding": "l", "children": [{ "name": "a", "size": 100 }, { "name": "b", "size": 60 }] """, "0 856 148 224")]
    [InlineData("also where it fills one way", """ "place": "along top", "row": "m", "padding": "l", "children": [{ "name": "a", "size": 100 }, { "name": "b", "size": 60 }] """, "0 932 1920 148")]
    public void StandsWhereTheWordsSay(string why, string json, string expected)
    {
        // With two dollar signs only double braces are filled in, so the single ones stay as the
        // braces of the JSON object.
        var area = AreaOf(Stand($$"""{ {{json}} }"""));
        Assert.True(expected == area, $"{why}: {area}");
    }

    [Fact]
    public void WhatStandsInALineIsAligned()
    {
        var panel = Stand("""
            { "place": "center", "width": 600, "column": "m", "padding": "l", "children": [
              { "name": "Badge", "place": "top right", "size": 40 },
              { "name": "Top", "row": "m", "children": [{ "name": "Icon", "size": 48 }, { "name": "Name", "role": "small", "grow": 1 }, { "name": "End", "size": 20 }] },
              { "name": "Buttons", "row": "m", "even": true, "children": [{ "name": "A", "height": 80 }, { "name": "B", "height": 80 }] },
              { "name": "Cells", "grid": "m", "columns": 3, "children": [{ "name": "A", "height": 50 }, { "name": "B", "height": 90 }, { "name": "C", "height": 50 }, { "name": "D", "height": 50 }] } ] }
            """);
        // Its height: paddings, icon, buttons, two rows of cells as high as the highest, gaps.
        Assert.Equal(new Vector2(600, 48 + 48 + 80 + 196 + 32), panel.Size);
        string Area(string path) => AreaOf((UiRect)panel.SceneObject.Find(path)!.Transform);
        // The panel spans 660 to 1260 and 338 to 742. The badge has a place of its own, so it
        // touches the upper right corner, ignores the padding and adds nothing to the height.
        Assert.Equal("1220 702 40 40", Area("Badge"));
        // The name between them grows and pushes the end to 1236, the inner edge. The end is 20
        // high in a row of 48, so it is centred 14 above the row's bottom at 670.
        Assert.Equal(["684 670 48 48", "1216 684 20 20"], [Area("Top/Icon"), Area("Top/End")]);
        // The inner width is 600 - 48 = 552; less the gap of 16 and halved, it gives 268 for each
        // button.
        Assert.Equal(["684 574 268 80", "968 574 268 80"], [Area("Buttons/A"), Area("Buttons/B")]);
        // Three columns share 552 - 32, about 173 each. A and D ask for a height of 50 but get 90,
        // the height of B, also in the second row.
        Assert.Equal(["684 468 173 90", "684 362 173 90"], [Area("Cells/A"), Area("Cells/D")]);
    }

    [Fact]
    public void LongWordsStayInsideTheirRow()
    {
        var row = Stand("""
            { "place": "top left", "width": 300, "row": "m", "children": [{ "name": "Icon", "size": 48 }, { "name": "Name", "role": "button", "text": "Donaudampfschifffahrtsgesellschaft" }] }
            """);
        // The icon and the gap leave 300 - 48 - 16 = 236, and the word must take that width
        // although it has no space to break at.
        Assert.Equal(236, ((UiRect)row.SceneObject.Find("Name")!.Transform).Size.X, 0.1f);
    }

    [Fact]
    public void ATextBreaksAnewWhenTheSizeOfItsPanelChanges()
    {
        var panel = Stand("""
            { "place": "center", "width": 900, "height": 400, "children": [{ "name": "Words", "place": "top", "role": "body", "text": "one two three four five six seven eight nine ten" }] }
            """);
        var words = (UiRect)panel.SceneObject.Find("Words")!.Transform;
        var line = words.Size;
        panel.SizeDelta = new Vector2(300, 400);
        Assert.True(words.Size.X <= 300 && words.Size.Y > line.Y, $"{line} became {words.Size}");
        panel.SizeDelta = new Vector2(900, 400);
        // Going back to the old width must give the old size: a width kept from the narrow panel
        // would leave the text broken.
        Assert.Equal(line, words.Size);

        // What flies across the screen needs no room in its panel.
        words.AnchoredPosition = new Vector2(-800, 0);
        panel.SizeDelta = new Vector2(800, 400);
        Assert.Equal(line, words.Size);
    }

    [Fact]
    public void WhatAListHoldsMayBeLongerThanTheList()
    {
        var list = Stand("""
            { "place": "center", "width": 300, "height": 100, "components": [{ "type": "ScrollView", "content": "#Content:UiRect", "viewport": "#:UiRect" }],
              "children": [{ "name": "Content", "place": "along top", "column": "none", "children": [{ "name": "A", "height": 90 }, { "name": "B", "height": 90 }] }] }
            """);
        // Twice 90 without a gap is 180, more than the 100 of the list: the content is measured by
        // its children and not cut to the viewport.
        Assert.Equal(180, list.SceneObject.Get<ScrollView>()!.Content.Size.Y);
    }

    [Fact]
    public void WhatTheThemeOrALanguageLacksIsTold()
    {
        var content = ContentTests.Read(new()
        {
            ["texts.json"] = """{ "type": "TextSource", "languages": [{ "name": "English", "tables": ["english"] }, { "name": "Deutsch", "tables": ["german"] }] }""",
            ["english.json"] = """{ "type": "TextTable", "texts": { "Shop/Title": "Shop", "Shop/Buy": "Buy" } }""",
            ["german.json"] = """{ "type": "TextTable", "texts": { "Shop/Title": "Laden" } }""",
            ["panel.json"] = """
                { "look": "cart", "column": "huge", "children": [
                  { "name": "a", "text": "Shop/Title", "role": "titel", "color": "acent 40%" },
                  { "name": "b", "text": "Shop/Buy", "width": "wiide" },
                  { "name": "c", "kind": "primary" },
                  { "name": "d", "components": [{ "type": "Button", "kind": "biggest" }] } ] }
                """,
        });
        var errors = content.Check().Select(error => error.ToString()).ToList();
        // "Shop/Title" is in both languages and must not be reported, while "Shop/Buy" is missing
        // in one of them and is.
        string[] expected = ["look: The theme has no panel 'cart'", "column: The theme has no spacing 'huge'", "role: The theme has no text 'titel'", "color: The theme has no colour 'acent'",
            "width: The theme has no size 'wiide'", "kind: needs a Button", "kind: The theme has no button 'biggest'", "text: There is no text 'Shop/Buy' in Deutsch."];
        Assert.All(expected, part => Assert.Contains(errors, error => error.Contains(part)));
        // The search above finds each expected error; the equal count shows that nothing else was
        // reported.
        Assert.Equal(expected.Length, errors.Count);
    }

    /// <summary>Not the hundreds of terms that are only missing because of it.</summary>
    [Fact]
    public void OfADamagedFileOfTextsOnlyTheDamageIsTold()
    {
        var content = ContentTests.Read(new()
        {
            ["texts.json"] = """{ "type": "TextSource", "languages": [{ "name": "English", "tables": ["english/*"] }] }""",
            ["english/shop.json"] = """{ "type": "TextTable", "texts": { "Shop/Title": "Shop" "Shop/Buy": "Buy" } }""",
            ["panel.json"] = """{ "children": [{ "name": "a", "text": "Shop/Title" }, { "name": "b", "text": "Shop/Buy" }] }""",
        });
        // The table lacks a comma between its two texts, so neither can be read. Single fails if
        // the panel's two terms are reported as well.
        Assert.Equal("english/shop.json", Assert.Single(content.Check()).File);
    }

    [Fact]
    public void TheBarOfAListFollowsAndMovesIt()
    {
        var list = _canvas.Screen.AddList();
        // With both anchors at one point, SizeDelta is the size itself and does not depend on the
        // screen.
        list.Viewport.AnchorMin = list.Viewport.AnchorMax = new Vector2(0.5f);
        list.Viewport.SizeDelta = new Vector2(400, 400);
        for (var i = 0; i < 4; i++)
            list.Content.AddRect("row", new Vector2(0, 92));
        _canvas.World.Tick(0.1f);
        // Four rows of 92 fit into 400, so the bar is hidden; eight need at least 736, and then it
        // shows and takes some width from the content.
        Assert.False(list.Bar!.SceneObject.Active);
        for (var i = 0; i < 4; i++)
            list.Content.AddRect("row", new Vector2(0, 92));
        _canvas.World.Tick(0.1f);
        Assert.True(list.Bar.SceneObject.Active);
        Assert.True(list.Content.Size.X < 390);
        // The right edge of the viewport is at 200, so 195 hits the bar. The drag ends at -300,
        // below the lower edge at -200, and the position must stop at 0, the end of the list.
        _canvas.World.Pointers.Down(0, _canvas.At(195, 150));
        _canvas.World.Pointers.Move(0, _canvas.At(195, -300));
        _canvas.World.Tick(0.1f);
        Assert.Equal(0, list.Position.Y, 0.01f);
    }
}
