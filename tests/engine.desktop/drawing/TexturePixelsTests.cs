/*
 * Checks how raw bytes become texture pixels, with all levels in one array, the largest first.
 * Expected values are written as alpha, blue, green, red.
 */
namespace Engine.Desktop.Tests;

public class TexturePixelsTests
{
    [Fact]
    public void RowsAreTurnedColoursPremultipliedAndSmallerLevelsAveraged()
    {
        // Above red, blue and nothing; below white, half a green and nothing.
        byte[] picture = [255, 0, 0, 255, 0, 0, 255, 255, 9, 9, 9, 0, 255, 255, 255, 255, 0, 200, 0, 128, 9, 9, 9, 0];
        var pixels = TexturePixels.Make(picture, 4, 3, 2, out var levels);
        Assert.Equal(2, levels);
        // The lower row comes first. Half a green is 200 * 128 / 255 = 100, or 0x64. The last
        // pixel is the 1 by 1 level, averaged from the left four: its alpha is (255 + 128 + 255 +
        // 255) / 4 = 223, or 0xDF.
        Assert.Equal([0xFFFFFFFF, 0x80006400, 0, 0xFF0000FF, 0xFFFF0000, 0, 0xDF805980], pixels);
    }

    /// <summary>
    /// Sides are halved and rounded down, but not below 1: 6 by 3, 3 by 1 and 1 by 1 make 18 + 3 +
    /// 1 = 22 pixels.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 1, 1)]
    [InlineData(5, 1, 3, 8)]
    [InlineData(1, 4, 3, 7)]
    [InlineData(6, 3, 3, 22)]
    public void EachLevelIsHalfOfTheOneBefore(int width, int height, int levels, int size)
    {
        // Three channels have no alpha, so the result must be opaque; 77 is 0x4D.
        var grey = Enumerable.Repeat((byte)77, width * height * 3).ToArray();
        var pixels = TexturePixels.Make(grey, 3, width, height, out var made);
        Assert.Equal((levels, size), (made, pixels.Length));
        Assert.All(pixels, pixel => Assert.Equal(0xFF4D4D4D, pixel));
    }
}
