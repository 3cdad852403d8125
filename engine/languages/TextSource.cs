namespace Engine;

/// <summary>All languages of the game, in the order in which players see them; the first one stands in for words that another lacks.</summary>
public sealed class TextSource : Asset
{
    [Authored] private LanguageTexts[] _languages = [];

    public TextSource() { }

    public TextSource(params LanguageTexts[] languages) => _languages = languages;

    public IReadOnlyList<LanguageTexts> Languages => _languages;
}
