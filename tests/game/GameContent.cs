using System.Runtime.CompilerServices;
using Vortane.Core;

namespace Vortane.Tests;

/// <summary>The real content of the game, read once for all tests.</summary>
internal static class GameContent
{
    public static readonly Content All = Open();

    /// <summary>Reads everything again, for a test that watches it come.</summary>
    public static Content Open(bool atOnce = true)
    {
        var content = GameWorld.OpenContent(Path.Combine(Folder(), "../../content"));
        content.ReadsAtOnce = atOnce;
        return content;
    }

    private static string Folder([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;
}
