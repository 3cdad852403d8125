/*
 * Walks up from the program's folder to the nearest one that holds content/theme.json, so the
 * gallery starts from any build folder below it.
 */
using Engine;
using Vortane.Core;

namespace Gallery;

/// <summary>The game's content, found from the folder that the gallery was built into.</summary>
public static class GalleryContent
{
    public static string Folder
    {
        get
        {
            // Parent is null at the root, which ends the walk with the exception.
            for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            {
                if (File.Exists(Path.Combine(folder.FullName, "content", "theme.json")))
                    return Path.Combine(folder.FullName, "content");
            }

            throw new DirectoryNotFoundException($"There is no content folder above {AppContext.BaseDirectory}.");
        }
    }

    public static Content Open() => GameWorld.OpenContent(Folder);
}
