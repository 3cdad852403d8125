namespace Vortane.Meta.Features.Language.Service;

/// <summary>The languages that the player can choose from, by their names.</summary>
public sealed class LanguageService(World world)
{
    private const string LanguageTerm = "Languages/Language";

    public IReadOnlyList<string> GetAvailableLanguages() => world.Texts.Languages;

    public string GetCurrentLanguage() => world.Texts.Language;

    public void SetCurrentLanguage(string language) => world.Texts.Language = language;

    /// <summary>The language's name in itself.</summary>
    /// <param name="rawLanguageFallback">Gives the plain name where it has none; else there is none.</param>
    public string? GetLanguageTranslation(string language, bool rawLanguageFallback) =>
        world.Texts.TryTranslate(LanguageTerm, language, out var name) ? name : rawLanguageFallback ? language : null;
}
