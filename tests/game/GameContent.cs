using System.Runtime.CompilerServices;
using Vortane.Core;

namespace Vortane.Tests;

/// <summary>The real content of the game, read once for all tests.</summary>
internal static class GameContent
{
    public static readonly Content All = GameWorld.OpenContent(Path.Combine(Folder(), "../../content"));

    private static string Folder([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;
}
