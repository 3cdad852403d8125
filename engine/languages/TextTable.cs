namespace Engine;

/// <summary>
/// Texts of a language by their terms, such as "Common/Time/Days". Placeholders like {COUNT} are replaced when the text
/// is shown.
/// </summary>
public sealed class TextTable : Asset
{
    [Authored] private Dictionary<string, string> _texts = [];

    public TextTable() { }

    public TextTable(Dictionary<string, string> texts) => _texts = texts;

    public IReadOnlyDictionary<string, string> Texts => _texts;
}
