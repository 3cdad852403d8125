namespace Engine;

/// <summary>
/// All languages of the game, in the order in which players see them. If a language lacks a text, that of the first one
/// is shown.
/// </summary>
public sealed class TextSource : Asset
{
    [Authored] private LanguageTexts[] _languages = [];

    public TextSource() { }

    public TextSource(params LanguageTexts[] languages) => _languages = languages;

    public IReadOnlyList<LanguageTexts> Languages => _languages;
}
