namespace Vortane.Meta.Features.Language.Service;

/// <summary>The languages that the player can choose from, by their names.</summary>
public sealed class LanguageService(World world)
{
    private const string LanguageTerm = "Languages/Language";

    public IReadOnlyList<string> GetAvailableLanguages() => world.Texts.Languages;

    public string GetCurrentLanguage() => world.Texts.Language;

    public void SetCurrentLanguage(string language) => world.Texts.Language = language;

    /// <summary>The name of the language in that language.</summary>
    /// <param name="rawLanguageFallback">Returns the plain name if there is no translation, otherwise null.</param>
    public string? GetLanguageTranslation(string language, bool rawLanguageFallback) =>
        world.Texts.TryTranslate(LanguageTerm, language, out var name) ? name : rawLanguageFallback ? language : null;
}
