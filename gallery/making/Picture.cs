/*
 * Draws shapes into a grid of pixels in memory and writes the result as a PNG. Add lays one shape
 * over what is there and returns the same picture, so calls can be chained from back to front. A
 * shape is a function that gives the distance to its edge, negative inside. Write packs the pixels
 * into the chunks of the format, each with its length and checksum.
 */
using System.Buffers.Binary;
using System.IO.Compression;
using Engine;

namespace Gallery.Making;

/// <summary>A picture made of shapes, drawn one over the other.</summary>
internal sealed class Picture(int width, int height)
{
    /// <summary>
    /// Row by row from the top; transparent until something is added.
    /// </summary>
    private readonly Color[] _pixels = new Color[width * height];

    public Picture(int size) : this(size, size) { }

    public int Width => width;

    public int Height => height;

    public Picture Add(Shape shape, Color color) => Add(shape, _ => color);

    /// <param name="softness">The distance, inside and outside of the edge, over which the shape fades out; 0 is sharp.</param>
    public Picture Add(Shape shape, Func<Vector2, Color> color, float softness = 0)
    {
        // The shorter side runs from -1 to 1, with y upwards; 240 by 288 pixels reach from -1.2 to
        // 1.2 in height.
        var pixel = 2f / Math.Min(width, height);
        // Rows are drawn at the same time. Each writes only its own pixels, but shape and color
        // are called from several threads, so they mustn't change anything shared.
        Parallel.For(0, height, row =>
        {
            for (var column = 0; column < width; column++)
            {
                var at = new Vector2(column + 0.5f - width / 2f, height / 2f - row - 0.5f) * pixel;
                var edge = MathF.Max(softness * 2, pixel);
                // Half covered on the edge itself, fully at half of edge inside. Without softness
                // this smooths over one pixel.
                var cover = Math.Clamp(0.5f - shape(at) / edge, 0, 1);
                if (softness > 0)
                    cover = cover * cover * (3 - 2 * cover);
                ref var below = ref _pixels[row * width + column];
                var above = color(at);
                // Two layers of 0.5 give 0.75 in sum, and the upper colour counts for two thirds.
                // Where the sum is 0 nothing is written, which avoids a division by zero.
                var alpha = above.A * cover;
                var sum = alpha + below.A * (1 - alpha);
                if (sum > 0)
                    below = Color.Lerp(below, above, alpha / sum).WithAlpha(sum);
            }
        });
        return this;
    }

    public void Write(string path)
    {
        // Replaces an existing file; the folder has to exist.
        using var file = File.Create(path);
        Write(file);
    }

    public void Write(Stream file)
    {
        file.Write([0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10]);
        var header = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(header, width);
        BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), height);
        // Eight bits for each of red, green, blue and alpha.
        (header[8], header[9]) = (8, 6);
        WriteChunk(file, "IHDR"u8, header);
        using var packed = new MemoryStream();
        // Closed before the bytes are taken, or the end of the packed data would be missing.
        using (var packer = new ZLibStream(packed, CompressionLevel.SmallestSize, leaveOpen: true))
        {
            for (var row = 0; row < height; row++)
            {
                // Each row starts with the number of its filter; 0 means none.
                packer.WriteByte(0);
                foreach (var color in _pixels.AsSpan(row * width, width))
                    packer.Write([Part(color.R), Part(color.G), Part(color.B), Part(color.A)]);
            }
        }

        WriteChunk(file, "IDAT"u8, packed.ToArray());
        WriteChunk(file, "IEND"u8, []);
    }

    /// <summary>
    /// Rounds to the nearest step: 0.5 becomes 128.
    /// </summary>
    private static byte Part(float value) => (byte)(Math.Clamp(value, 0, 1) * 255 + 0.5f);

    private static void WriteChunk(Stream file, ReadOnlySpan<byte> kind, byte[] data)
    {
        Span<byte> number = stackalloc byte[4];
        BinaryPrimitives.WriteInt32BigEndian(number, data.Length);
        file.Write(number);
        byte[] body = [.. kind, .. data];
        file.Write(body);
        // The length counts the data only, but the checksum covers the kind as well.
        BinaryPrimitives.WriteUInt32BigEndian(number, Check(body));
        file.Write(number);
    }

    /// <summary>
    /// The CRC-32 that PNG uses, bit by bit.
    /// </summary>
    private static uint Check(byte[] data)
    {
        var sum = uint.MaxValue;
        foreach (var value in data)
        {
            sum ^= value;
            for (var bit = 0; bit < 8; bit++)
                sum = (sum & 1) != 0 ? sum >> 1 ^ 0xEDB88320 : sum >> 1;
        }

        return ~sum;
    }
}
