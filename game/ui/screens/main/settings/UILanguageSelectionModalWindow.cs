/*
 * Lists the available languages as toggles and applies a choice at once through the language
 * service. The toggles live only while the window is shown: Show creates them and Hide destroys
 * them.
 */
namespace Vortane.Core.UI.Screens.Main;

public sealed class UILanguageSelectionModalWindow : UIModalWindow
{
    [Authored] private UILanguageToggle _languageTemplate = null!;
    [Authored] private Transform _languagesContainer = null!;
    [Authored] private UILanguageToggleGroup _languagesGroup = null!;

    private readonly List<UILanguageToggle> _toggles = [];
    private LanguageService _languageService = null!;

    [Inject]
    public void Constructor(LanguageService languageService) => _languageService = languageService;

    public override void Show()
    {
        // A repeated Show would add a second toggle for each language.
        if (IsShown)
            return;
        base.Show();
        foreach (var language in _languageService.GetAvailableLanguages())
        {
            var toggle = World.Container.Copy(_languageTemplate, _languagesContainer);
            // The id is set before the toggle joins the group, because the group selects and
            // removes by id.
            toggle.Id = language;
            toggle.Text = _languageService.GetLanguageTranslation(language, rawLanguageFallback: true)!;
            _languagesGroup.Add(toggle);
            _toggles.Add(toggle);
        }

        // Selected before Choose is attached, so marking the current language doesn't set it
        // again.
        _languagesGroup.Select(_languageService.GetCurrentLanguage());
        _languagesGroup.ToggleSelected.Add(Choose);
    }

    public override void Hide()
    {
        // Detached first, so that taking toggles out of the group can't change the language.
        _languagesGroup.ToggleSelected.Remove(Choose);
        foreach (var toggle in _toggles)
        {
            _languagesGroup.Remove(toggle.Id);
            toggle.SceneObject.Destroy();
        }

        _toggles.Clear();
        base.Hide();
    }

    private void Choose(Toggle<string> toggle) => _languageService.SetCurrentLanguage(toggle.Id);
}
