namespace Engine;

/// <summary>Texts of one language by their terms, such as "Common/Time/Days". Places like {COUNT} are filled when they are shown.</summary>
public sealed class TextTable : Asset
{
    [Authored] private Dictionary<string, string> _texts = [];

    public TextTable() { }

    public TextTable(Dictionary<string, string> texts) => _texts = texts;

    public IReadOnlyDictionary<string, string> Texts => _texts;
}
