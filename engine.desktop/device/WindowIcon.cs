using System.Buffers.Binary;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The icon of the window: in its title, in the task bar and when switching between windows.</summary>
internal static class WindowIcon
{
    /// <param name="path">An ".ico" file with a PNG picture for each size; the system uses the nearest.</param>
    public static unsafe void Show(string path)
    {
        // Windows on a Mac have no icon.
        if (OperatingSystem.IsMacOS())
            return;
        var file = File.ReadAllBytes(path);
        var pictures = new Raylib_cs.Image[BinaryPrimitives.ReadInt16LittleEndian(file.AsSpan(4))];
        for (var i = 0; i < pictures.Length; i++)
        {
            // The entry of each picture ends with its length and its position in the file.
            var about = file.AsSpan(6 + 16 * i, 16);
            pictures[i] = Raylib.LoadImageFromMemory(".png", file.AsSpan(BinaryPrimitives.ReadInt32LittleEndian(about[12..]), BinaryPrimitives.ReadInt32LittleEndian(about[8..])).ToArray());
        }

        fixed (Raylib_cs.Image* first = pictures)
            Raylib.SetWindowIcons(first, pictures.Length);
        foreach (var picture in pictures)
            Raylib.UnloadImage(picture);
    }
}
