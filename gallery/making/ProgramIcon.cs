using Engine;
using static Gallery.Making.Shapes;

namespace Gallery.Making;

/// <summary>The icon of the program and its window: the first letter of the game's name, which is readable at 16 pixels.</summary>
internal static class ProgramIcon
{
    private static readonly int[] Sizes = [16, 24, 32, 48, 64, 256];

    public static void Write(string path)
    {
        using var file = new BinaryWriter(File.Create(path));
        // The header: reserved, the type (1 for icons), and the number of pictures.
        file.Write((short)0);
        file.Write((short)1);
        file.Write((short)Sizes.Length);
        var pictures = Array.ConvertAll(Sizes, Draw);
        var start = 6 + 16 * Sizes.Length;
        for (var i = 0; i < Sizes.Length; i++)
        {
            // Width and height, where 0 stands for 256; no list of colours, one plane, 32 bits a pixel.
            file.Write((byte)Sizes[i]);
            file.Write((byte)Sizes[i]);
            file.Write((short)0);
            file.Write((short)1);
            file.Write((short)32);
            file.Write(pictures[i].Length);
            file.Write(start);
            start += pictures[i].Length;
        }

        foreach (var picture in pictures)
            file.Write(picture);
    }

    private static byte[] Draw(int size)
    {
        // In the smallest size, the edges are between pixels.
        var plate = Polygon(0, -0.5f, 1, 0.5f, 1, 1, 0.5f, 1, -0.5f, 0.5f, -1, -0.5f, -1, -1, -0.5f, -1, 0.5f);
        var letter = Polygon(0, -0.65f, 0.5f, -0.27f, 0.5f, 0, -0.14f, 0.27f, 0.5f, 0.65f, 0.5f, 0.2f, -0.625f, -0.2f, -0.625f);
        using var file = new MemoryStream();
        new Picture(size)
            .Add(plate, at => Color.Lerp(new Color(0.95f, 0.5f, 0.07f), new Color(1, 0.82f, 0.33f), at.Y * 0.5f + 0.5f))
            .Add(plate.Grown(-0.125f), new Color(0.07f, 0.14f, 0.30f))
            .Add(letter, at => Color.Lerp(new Color(0.66f, 0.80f, 1), Color.White, at.Y * 0.5f + 0.5f))
            .Write(file);
        return file.ToArray();
    }
}
