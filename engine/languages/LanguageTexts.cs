namespace Engine;

/// <summary>The texts of a language, in tables, with the name of the language for players.</summary>
public sealed class LanguageTexts
{
    [Authored] private string _name = "";

    /// <summary>The code of the language, with two letters, such as "de".</summary>
    [Authored] private string _code = "";

    /// <summary>Whether players can choose the language.</summary>
    [Authored] private bool _enabled = true;

    [Authored] private TextTable[] _tables = [];

    private LanguageTexts() { }

    public LanguageTexts(string name, params TextTable[] tables) => (_name, _tables) = (name, tables);

    public string Name => _name;

    public string Code
    {
        get => _code;
        init => _code = value;
    }

    public bool Enabled
    {
        get => _enabled;
        init => _enabled = value;
    }

    internal IEnumerable<string> Terms => _tables.SelectMany(table => table.Texts.Keys);

    internal bool TryGet(string term, [NotNullWhen(true)] out string? text)
    {
        foreach (var table in _tables)
        {
            if (table.Texts.TryGetValue(term, out text))
                return true;
        }

        text = null;
        return false;
    }
}
