/*
 * Compiles the game's sources in memory and looks up the type behind a name, to find code that
 * uses a folder it must not know. The constructor builds the compilation, Names queries it for one
 * pair of folder rules, and the test joins the results into its failure message. Rules compare
 * paths relative to the game folder, with forward slashes.
 */
using System.Runtime.CompilerServices;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Vortane.Tests;

/// <summary>The rules about which folders of the game may use which others; the compiler can't check them inside one project.</summary>
public sealed class FloorTests
{
    /// <summary>
    /// The first ".." only removes the file name: tests/game/FloorTests.cs leads to the game folder
    /// beside tests.
    /// </summary>
    private readonly string _root = Path.GetFullPath(Path.Combine(Here(), "../../../game"));
    private readonly CSharpCompilation _game;

    public FloorTests()
    {
        // The build writes this file under obj/, which the next line leaves out. The game must
        // have been built before, or there is nothing to append.
        var usings = Directory.GetFiles(_root, "Vortane.GlobalUsings.g.cs", SearchOption.AllDirectories).MaxBy(File.GetLastWriteTime)!;
        var files = Directory.GetFiles(_root, "*.cs", SearchOption.AllDirectories).Where(file => !Place(file).StartsWith("obj/"));
        // Without the game's own library, its types resolve to the parsed sources, which have a
        // file path to judge.
        var libraries = ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator).Where(file => Path.GetFileName(file) != "Vortane.Game.dll");
        _game = CSharpCompilation.Create("game")
            .AddSyntaxTrees(files.Append(usings).AsParallel().Select(file => CSharpSyntaxTree.ParseText(File.ReadAllText(file), path: file)))
            .AddReferences(libraries.Select(file => MetadataReference.CreateFromFile(file)));
    }

    [Fact]
    public void NobodyNamesTheFloorsAboveHim()
    {
        // Names that don't resolve are dropped silently, so an empty result proves nothing unless
        // a known use is found first.
        Assert.NotEmpty(Names(place => place.StartsWith("flow/"), place => place.StartsWith("core/")));
        var faults = Names(place => place.StartsWith("core/"), place => !place.StartsWith("core/")).Concat(Names(
            // A dedicated server has no screen. On a host, the watcher offers its player a revival.
            place => place.Contains("/server/") && !place.EndsWith("/SurvivalModePlayersWatcher.cs"),
            place => place.Contains("/client/") || place.StartsWith("battle/hud/") || place.StartsWith("ui/"))).ToArray();
        Assert.True(faults.Length == 0, string.Join('\n', faults));
    }

    /// <summary>
    /// A member counts as its containing type, and a partial type as its first declaration. Library
    /// types have no source here and drop out.
    /// </summary>
    private IEnumerable<string> Names(Func<string, bool> isBelow, Func<string, bool> isAbove) =>
        from tree in _game.SyntaxTrees.AsParallel()
        where isBelow(Place(tree.FilePath))
        let meaning = _game.GetSemanticModel(tree)
        from name in tree.GetRoot().DescendantNodes().OfType<SimpleNameSyntax>()
        let symbol = meaning.GetSymbolInfo(name).Symbol
        let type = symbol as INamedTypeSymbol ?? symbol?.ContainingType
        let file = type?.DeclaringSyntaxReferences.FirstOrDefault()?.SyntaxTree.FilePath
        where file is not null && isAbove(Place(file))
        select $"{Place(tree.FilePath)}:{name.GetLocation().GetLineSpan().StartLinePosition.Line + 1} names {type.Name} of {Place(file)}";

    private string Place(string file) => Path.GetRelativePath(_root, file).Replace('\\', '/');

    private static string Here([CallerFilePath] string file = "") => file;
}
