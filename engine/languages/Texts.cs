namespace Engine;

/// <summary>
/// What the interface says, in the player's language. An unknown term shows itself, so plain English may stand where
/// a term is expected. The choice of language is kept with the player's saved values; until he makes one, his system's counts.
/// </summary>
public sealed class Texts
{
    private const string SavedLanguage = "Language";

    /// <summary>Where content keeps its <see cref="TextSource"/>.</summary>
    internal const string SourceAddress = "texts";

    private readonly World _world;
    private TextSource? _source;
    private LanguageTexts? _language;

    internal Texts(World world) => _world = world;

    /// <summary>Raised after every local text has followed a change of language.</summary>
    public event Action? Changed;

    /// <summary>Where the words come from: the source in the content folder, until another one is set.</summary>
    public TextSource Source
    {
        get => _source ??= _world.Content.Addresses.Contains(SourceAddress) ? _world.Content.LoadNow<TextSource>(SourceAddress) : new TextSource();
        set
        {
            _source = value;
            _language = null;
            Follow();
        }
    }

    /// <summary>Those that are offered, in the source's order.</summary>
    public IReadOnlyList<string> Languages => [.. Source.Languages.Where(language => language.Enabled).Select(language => language.Name)];

    public string Language
    {
        get => Current?.Name ?? "";
        set
        {
            var chosen = Find(value) ?? throw new ArgumentException($"There is no language '{value}'. There are: {string.Join(", ", Languages)}.", nameof(value));
            var former = Current;
            _world.Saved.Set(SavedLanguage, value);
            if (chosen == former)
                return;
            _language = chosen;
            Follow();
        }
    }

    private LanguageTexts? Current =>
        _language ??= Find(_world.Saved.GetText(SavedLanguage))
            ?? Source.Languages.FirstOrDefault(language => language.Enabled && language.Code == _world.Device.Language)
            ?? Source.Languages.FirstOrDefault(language => language.Enabled);

    /// <summary>Moves with every change of language, so that texts that were switched off meanwhile notice it.</summary>
    internal int Version { get; private set; }

    internal Roll<LocalText> Followers { get; } = new();

    public string Translate(string term)
    {
        if (Current is { } language && language.TryGet(term, out var text) || Source.Languages is [var first, ..] && first.TryGet(term, out text))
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
        foreach (var language in Source.Languages)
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
