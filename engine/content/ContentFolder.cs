/*
 * Serves the files below one folder, each named by its path relative to that folder.
 */
namespace Engine;

/// <summary>Content that lies in a folder of this machine.</summary>
public sealed class ContentFolder(string folder) : IContentSource
{
    /// <summary>
    /// Made absolute once, so a later change of the working directory can't redirect reads.
    /// </summary>
    private readonly string _folder = Path.GetFullPath(folder);

    public IEnumerable<string> Files =>
        Directory.EnumerateFiles(_folder, "*", SearchOption.AllDirectories).Select(path => path[(_folder.Length + 1)..].Replace('\\', '/'));

    public byte[] Read(string file) => File.ReadAllBytes(Path.Combine(_folder, file));

    public override string ToString() => _folder;
}
