namespace Engine.Desktop.Tests;

public class GlyphPainterTests
{
    private static readonly Face Face = Face.Of(FaceWeight.Medium);
    private readonly GlyphPainter _painter = new();

    private float Area(int character, float size, float shift = 0, float fatter = 0, float softness = 0)
    {
        _painter.Paint(Face, character, size, shift, fatter, softness);
        return _painter.Pixels.ToArray().Sum(pixel => pixel / 255f);
    }

    [Theory]
    [InlineData('o', "curves and a hole")]
    [InlineData('Ä', "a letter made of others")]
    [InlineData('&', "crossing strokes")]
    public void CoversTheSameAreaAtEveryPlaceAndInProportionToItsSize(int character, string why)
    {
        var area = Area(character, 200);
        Assert.True(area > 1000, why);
        Assert.Equal(area, Area(character, 200, 0.5f), area * 0.002f);
        Assert.Equal(area / 4, Area(character, 100), area * 0.01f);
    }

    [Fact]
    public void SmallLettersStandOnWholeRowsOfPixels()
    {
        // Between the feet and the top of an "x" no row is grey: the stems' rows are as full as each other.
        foreach (var size in (float[])[13.3f, 16, 17.7f, 20, 21.3f])
        {
            Area('H', size);
            Assert.Equal(0, _painter.Corner.Y);
            var rows = _painter.Pixels.ToArray().Chunk(_painter.Width).Select(row => row.Sum(pixel => pixel / 255f)).ToArray();
            Assert.Equal(rows[1], rows[0], 0.05f);
            Assert.Equal(rows[^2], rows[^1], 0.05f);
        }
    }

    [Fact]
    public void GrowsAllAroundAndFadesEvenly()
    {
        var plain = Area('l', 60);
        var (width, height) = (_painter.Width, _painter.Height);
        var fat = Area('l', 60, fatter: 3);
        // A stroke of w × h grown by 3 gains 3 on each side, with round corners.
        Assert.Equal(plain + 6 * (width + height) + MathF.PI * 9, fat, 0.1f * fat);
        Assert.Equal(fat, Area('l', 60, fatter: 3, softness: 2), 0.05f * fat);
    }
}
