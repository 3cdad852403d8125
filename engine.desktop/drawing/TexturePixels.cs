using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// The pixels of a picture as the graphics card takes them: four bytes each, colours premultiplied with their alpha, so
/// that no dark seam shows around them, the lowest row first, and the smaller levels behind.
/// </summary>
/// <remarks>
/// The drawing library and the graphics card can do all this, too, but need ten times as long, and a picture is often
/// needed in the middle of a frame.
/// </remarks>
internal static class TexturePixels
{
    private const uint RedBlue = 0x00FF00FF;

    /// <returns>No levels where the file can't be read.</returns>
    public static unsafe (uint[] Pixels, int Levels) Decode(Texture texture)
    {
        var image = Raylib.LoadImageFromMemory(".png", texture.File.ToArray());
        if (image.Format is not PixelFormat.UncompressedR8G8B8)
            Raylib.ImageFormat(ref image, PixelFormat.UncompressedR8G8B8A8);
        if (image.Data is null)
            return ([], 0);
        var channels = image.Format is PixelFormat.UncompressedR8G8B8 ? 3 : 4;
        var pixels = Make(new ReadOnlySpan<byte>(image.Data, image.Width * image.Height * channels), channels, image.Width, image.Height, out var levels);
        Raylib.UnloadImage(image);
        return (pixels, levels);
    }

    /// <param name="channels">Of the source: 3 without alpha, or 4.</param>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static uint[] Make(ReadOnlySpan<byte> source, int channels, int width, int height, out int levels)
    {
        levels = 1 + BitOperations.Log2((uint)Math.Max(width, height));
        var size = 0;
        for (var level = 0; level < levels; level++)
            size += Math.Max(width >> level, 1) * Math.Max(height >> level, 1);
        var pixels = GC.AllocateUninitializedArray<uint>(size);
        for (var y = 0; y < height; y++)
        {
            var from = source.Slice((height - 1 - y) * width * channels, width * channels);
            var to = pixels.AsSpan(y * width, width);
            for (int x = 0, at = 0; x < to.Length; x++, at += channels)
            {
                var color = from[at] | (uint)from[at + 1] << 8 | (uint)from[at + 2] << 16;
                to[x] = channels == 3 ? color | 0xFF000000 : Premultiply(color, from[at + 3]);
            }
        }

        var rest = pixels.AsSpan();
        for (var level = 1; level < levels; level++)
        {
            var larger = rest[..(width * height)];
            rest = rest[larger.Length..];
            Halve(larger, width, height, rest);
            (width, height) = (Math.Max(width / 2, 1), Math.Max(height / 2, 1));
        }

        return pixels;
    }

    // Two channels at a time: each has eight free bits above it.
    private static uint Premultiply(uint color, uint alpha) =>
        DivideBy255((color & RedBlue) * alpha) | DivideBy255((color >> 8 & 0xFF) * alpha) << 8 | alpha << 24;

    /// <summary>Divides the products in both halves of a number at once, rounded.</summary>
    private static uint DivideBy255(uint products)
    {
        products += 0x00800080;
        return (products + (products >> 8 & RedBlue)) >> 8 & RedBlue;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Halve(ReadOnlySpan<uint> larger, int width, int height, Span<uint> smaller)
    {
        // In a row or column of one pixel, the pixel is its own neighbour.
        var (right, up) = (width > 1 ? 1 : 0, height > 1 ? width : 0);
        for (var y = 0; y < Math.Max(height / 2, 1); y++)
        {
            var to = smaller.Slice(y * Math.Max(width / 2, 1), Math.Max(width / 2, 1));
            for (var x = 0; x < to.Length; x++)
            {
                var at = 2 * y * width + 2 * x;
                var (a, b, c, d) = (larger[at], larger[at + right], larger[at + up], larger[at + up + right]);
                var even = (a & RedBlue) + (b & RedBlue) + (c & RedBlue) + (d & RedBlue) + 0x00020002;
                var odd = (a >> 8 & RedBlue) + (b >> 8 & RedBlue) + (c >> 8 & RedBlue) + (d >> 8 & RedBlue) + 0x00020002;
                to[x] = even >> 2 & RedBlue | (odd >> 2 & RedBlue) << 8;
            }
        }
    }
}
