using System.Runtime.CompilerServices;
using Vortane.Core;

namespace Vortane.Tests;

/// <summary>The real content of the game, read once for all tests.</summary>
internal static class GameContent
{
    public static readonly Content All = OpenAtOnce();

    /// <summary>Reads all of it again, and as slowly as the program does, for a test that watches it come.</summary>
    public static Content Open(params IContentSource[] first) => GameWorld.OpenContent(Path.Combine(Folder(), "../../content"), first);

    private static Content OpenAtOnce()
    {
        var content = Open();
        content.ReadsAtOnce = true;
        return content;
    }

    private static string Folder([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;
}
