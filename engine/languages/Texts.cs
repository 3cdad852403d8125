namespace Engine;

/// <summary>
/// Translates texts into the player's language. An unknown term is shown as it is, so plain English also works as a
/// term. The chosen language is stored in the player's saved values. Before there is any, the language of the system is
/// used.
/// </summary>
public sealed class Texts
{
    private const string SavedLanguage = "Language";

    /// <summary>The address of the <see cref="TextSource"/> in content.</summary>
    internal const string SourceAddress = "texts";

    private readonly World _world;
    private TextSource? _source;
    private LanguageTexts? _language;

    internal Texts(World world) => _world = world;

    /// <summary>Raised after a change of language, when every <see cref="LocalText"/> has been updated.</summary>
    public event Action? Changed;

    /// <summary>The source of all texts. By default, it is loaded from content.</summary>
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

    /// <summary>The languages that players can choose, in the order of the source.</summary>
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

    /// <summary>Changes with every change of language, so that texts that were switched off meanwhile notice it.</summary>
    internal int Version { get; private set; }

    internal Roll<LocalText> Followers { get; } = new();

    public string Translate(string term)
    {
        if (Current is { } language && language.TryGet(term, out var text) || Source.Languages is [var first, ..] && first.TryGet(term, out text))
            return text;
        return term;
    }

    /// <summary>Translates a term and replaces its placeholders.</summary>
    public string Translate(string term, params ReadOnlySpan<TextValue> values) => TextValue.Fill(Translate(term), values, this);

    /// <summary>Translates a term into a certain language. False if that language doesn't have it.</summary>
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
