/*
 * Checks the layout of text on a canvas: letter places, line breaks, cutting, shrinking, markup
 * and digits of equal width. Tests set up a Text with New, let the world prepare its canvases and
 * then read the drawn glyphs, so they see the result and not the inner steps. After a change of
 * the text the canvases must be prepared again before the glyphs are read; Lines and the local
 * helpers do that themselves.
 */
namespace Engine.Tests;

public sealed class TextTests : IDisposable
{
    private readonly TestCanvas _canvas = new();

    public void Dispose() => _canvas.Dispose();

    private Text New(string content, float width = 200, float height = 100, float size = 20)
    {
        var text = _canvas.New<Text>(_canvas.Screen, width, height);
        text.Size = size;
        text.Content = content;
        return text;
    }

    /// <summary>The letters that are drawn, a stroke between the lines.</summary>
    private string Lines()
    {
        _canvas.World.Canvases.Prepare();
        var glyphs = _canvas.Root.Drawing.Glyphs;
        var lines = "";
        // Y grows upwards, so a glyph lower than the one before it begins a new line. Spaces draw
        // no glyph and are missing from the result.
        for (var i = 0; i < glyphs.Length; i++)
            lines += (i > 0 && glyphs[i].Position.Y < glyphs[i - 1].Position.Y ? "|" : "") + char.ConvertFromUtf32(glyphs[i].Character);
        return lines;
    }

    [Fact]
    public void LettersStandWhereTheTypefaceSays()
    {
        // This odd size makes the em 100 units high on the canvas, so font units turn into places
        // by 100 / 2816.
        var text = New("AV", size: 121.0227f);
        text.Weight = FaceWeight.Regular;
        _canvas.World.Canvases.Prepare();
        var (first, second) = (_canvas.Root.Drawing.Glyphs[0].Position, _canvas.Root.Drawing.Glyphs[1].Position);
        // Font units of the face: 2816 to the em, an A is 1904 wide and a V stands 192 closer to it.
        Assert.Equal((1904 - 192) * 100 / 2816f, second.X - first.X, 0.2f);
        // The baseline lies 2728 units below the upper edge.
        Assert.Equal(MathF.Round(540 + 50 - 2728 * 100 / 2816f), first.Y);
    }

    [Theory]
    [InlineData("no word is left alone in the last line", "the others would like you back", 234, TextFit.Overflow, "theotherswouldlike|youback")]
    [InlineData("between words", "one two three four", 100, TextFit.Overflow, "onetwo|threefour")]
    [InlineData("at a hyphen, and where the text says so", "semi-automatic\nrifle", 90, TextFit.Overflow, "semi-|automatic|rifle")]
    [InlineData("inside a word that is longer than the line", "incomprehensibilities", 100, TextFit.Overflow, "incomprehe|nsibilities")]
    [InlineData("not at a space that binds", "one 10\u00A0000 gold", 80, TextFit.Overflow, "one|10000|gold")]
    [InlineData("cut after the last line that fits", "one two three four five six seven eight nine ten", 100, TextFit.Cut, "onetwo|threefour…")]
    public void LinesBreak(string why, string content, float width, TextFit fit, string expected)
    {
        // A line is as high as the size of 20, so a height of 45 holds two. Cut therefore drops
        // the third line, while Overflow draws it below the edge.
        New(content, width, 45).Fit = fit;
        Assert.True(expected == Lines(), $"{why}: {Lines()}");
    }

    [Fact]
    public void ALongNameIsCutOrShrinksIntoItsRoom()
    {
        var name = New("Maximilian the Unbreakable", 150, 24);
        name.Wraps = false;
        name.Fit = TextFit.Cut;
        // The cut takes away as many letters as needed for the … to fit within the width as well.
        Assert.Equal("MaximiliantheU…", Lines());
        name.Fit = TextFit.Shrink;
        Assert.Equal("MaximiliantheUnbreakable", Lines());
        _canvas.World.Canvases.Prepare();
        // Shrinking from 20 stops near the largest size at which the name fits into 150, rather
        // than at some small fixed size.
        Assert.InRange(_canvas.Root.Drawing.Items[0].Size, 13, 14.5f);
        // Letters can be so wide that even half the size is too large.
        name.Content = new string('W', 30);
        // At half the size the 30 letters are still too wide, so the text is cut in addition to
        // being shrunk.
        Assert.Matches("^W{10,20}…$", Lines());
        // In a column, a word that shrinks leaves no gap for the second line that it would need at full size.
        (name.Content, name.Wraps) = ("incomprehensibilities", true);
        Assert.Equal("incomprehensibilities", Lines());
        // The preferred height is that of one line at the size drawn, not at the 20 asked for.
        Assert.Equal(_canvas.Root.Drawing.Items[0].Size, name.PreferredHeight, 0.01f);
    }

    [Theory]
    [InlineData("<color=#FF0000>ab</color>c", true, "ab red")]
    [InlineData("<color=#FF000080>ab</color>c", true, "ab red, half")]
    [InlineData("<b>ab</b>", true, "plain")]
    [InlineData("a < b > c <color=red>", true, "plain")]
    [InlineData("</color>a", true, "plain")]
    [InlineData("<color=#00000000>x", false, "plain")]
    public void OnlyKnownTagsMeanSomethingAndOnlyWhereTheyMay(string content, bool markup, string expected)
    {
        New(content, 1000).Markup = markup;
        var letters = Lines();
        // Here nothing counts as a tag, so the tags are drawn as letters: they are unknown, have
        // no valid colour, close what was not opened, or stand in a text without markup.
        if (expected == "plain")
        {
            Assert.Equal(content.Replace(" ", ""), letters);
            return;
        }

        Assert.Equal("abc", letters);
        var glyphs = _canvas.Root.Drawing.Glyphs;
        // Glyph 1 is the b, the last letter inside the tag, and glyph 2 the c after it. The alpha
        // 80 is hexadecimal, so 128 of 255.
        Assert.Equal(new Color(1, 0, 0, expected.EndsWith("half") ? 128 / 255f : 1), glyphs[1].Color);
        Assert.NotEqual(glyphs[1].Color, glyphs[2].Color);
    }

    [Fact]
    public void ANumberThatChangesMovesNothing()
    {
        var text = New("+11:17", 300);
        text.Role = "number";
        // Measured before the change. The new text has other digits in the same places, so equal
        // results mean that a 1 takes as much room as a 7.
        var (width, colon) = (text.PreferredWidth, PlaceOfColon());
        text.Content = "+40:71";
        Assert.Equal((width, colon), (text.PreferredWidth, PlaceOfColon()));

        float PlaceOfColon()
        {
            _canvas.World.Canvases.Prepare();
            // The colon is the fourth character of both texts, after the sign and two digits.
            return _canvas.Root.Drawing.Glyphs[3].Position.X;
        }
    }

    [Fact]
    public void NumbersInCellsDoNotTremble()
    {
        var text = New("<mspace=15>1181</mspace>!", 300);
        var glyphs = Places();
        text.Content = "<mspace=15>8811</mspace>!";
        // Four digits in cells of 15 make 60. What the text is wider than that is the "!", which
        // lies outside the cells and keeps its own width at size 20.
        Assert.Equal(60, text.PreferredWidth - Face.Of(text.Weight).AdvanceOf('!') * 20, 0.01f);
        // The last glyph is the "!", which must not move when the digits before it change.
        Assert.Equal(glyphs[^1], Places()[^1]);
        Assert.Equal(15, Places()[1] - Places()[0], 0.01f);

        float[] Places()
        {
            _canvas.World.Canvases.Prepare();
            return [.. _canvas.Root.Drawing.Glyphs.ToArray().Select(glyph => glyph.Position.X)];
        }
    }
}
