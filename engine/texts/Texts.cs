namespace Engine;

/// <summary>
/// What the interface says, in the player's language. An unknown term shows itself, so plain English may stand where
/// a term is expected. The choice of language is kept with the player's saved values.
/// </summary>
public sealed class Texts
{
    private const string SavedLanguage = "Language";

    private readonly World _world;
    private readonly List<string> _names = [];
    private TextSource _source = new();
    private LanguageTexts? _language;

    internal Texts(World world) => _world = world;

    /// <summary>Raised after every local text has followed a change of language.</summary>
    public event Action? Changed;

    /// <summary>Where the words come from.</summary>
    public TextSource Source
    {
        get => _source;
        set
        {
            _source = value;
            _names.Clear();
            foreach (var language in value.Languages)
            {
                if (language.Enabled)
                    _names.Add(language.Name);
            }

            _language = Find(_world.Saved.GetText(SavedLanguage)) ?? value.Languages.FirstOrDefault(language => language.Enabled);
            Follow();
        }
    }

    /// <summary>Those that are offered, in the source's order.</summary>
    public IReadOnlyList<string> Languages => _names;

    public string Language
    {
        get => _language?.Name ?? "";
        set
        {
            var chosen = Find(value) ?? throw new ArgumentException($"There is no language '{value}'. There are: {string.Join(", ", _names)}.", nameof(value));
            _world.Saved.Set(SavedLanguage, value);
            if (chosen == _language)
                return;
            _language = chosen;
            Follow();
        }
    }

    /// <summary>Moves with every change of language, for whoever was switched off meanwhile.</summary>
    internal int Version { get; private set; }

    internal Roll<LocalText> Followers { get; } = new();

    public string Translate(string term)
    {
        if (_language is not null && _language.TryGet(term, out var text) || _source.Languages is [var first, ..] && first.TryGet(term, out text))
            return text;
        return term;
    }

    /// <summary>A translation with its places filled.</summary>
    public string Translate(string term, params ReadOnlySpan<TextValue> values) => TextValue.Fill(Translate(term), values, this);

    /// <summary>False when that very language has no such term.</summary>
    public bool TryTranslate(string term, string language, [NotNullWhen(true)] out string? text)
    {
        text = null;
        return Find(language)?.TryGet(term, out text) ?? false;
    }

    private LanguageTexts? Find(string name)
    {
        foreach (var language in _source.Languages)
        {
            if (language.Enabled && language.Name == name)
                return language;
        }

        return null;
    }

    private void Follow()
    {
        Version++;
        foreach (var text in Followers.Items)
            text.Refresh();
        Changed?.Invoke();
    }
}
