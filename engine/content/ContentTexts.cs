/*
 * Holds files in memory as bytes keyed by path, whether given as text or as raw bytes.
 */
using System.Collections;
using System.Text;

namespace Engine;

/// <summary>Content written down in code, for tests: <c>new ContentTexts { ["units/bandit.json"] = "…" }</c>.</summary>
public sealed class ContentTexts : IContentSource, IEnumerable<string>
{
    private readonly Dictionary<string, byte[]> _files = [];

    public string this[string file]
    {
        set => _files[file] = Encoding.UTF8.GetBytes(value);
    }

    public IEnumerable<string> Files => _files.Keys;

    /// <summary>
    /// Replaces a file already at this path, where the dictionary's own Add would throw.
    /// </summary>
    public void Add(string file, byte[] bytes) => _files[file] = bytes;

    public byte[] Read(string file) => _files[file];

    /// <summary>
    /// Collection initialisers that call Add compile only for an enumerable type.
    /// </summary>
    public IEnumerator<string> GetEnumerator() => _files.Keys.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
