namespace Engine;

/// <summary>One thing that is wrong in a content file.</summary>
/// <param name="Line">Counted from 1; 0 if the error concerns the whole file.</param>
/// <param name="Path">
/// The place in the file, such as "components[2].renderer"; empty for the root. If a template is only wrong inside
/// another file, it names that file too: "components[2] in scenes/harbour.json".
/// </param>
public readonly record struct ContentError(string File, int Line, string Path, string Message) : IComparable<ContentError>
{
    public int CompareTo(ContentError other)
    {
        var byFile = string.CompareOrdinal(File, other.File);
        return byFile != 0 ? byFile : Line.CompareTo(other.Line);
    }

    public override string ToString() => $"{File}{(Line > 0 ? $":{Line}" : "")}{(Path.Length > 0 ? " " : "")}{Path}: {Message}";
}
