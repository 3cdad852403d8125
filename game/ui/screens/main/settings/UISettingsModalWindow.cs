/*
 * Connects the music, effects, language and privacy controls to their services. Show copies the
 * stored values into the controls, while handlers attached once in WhenStarted carry the player's
 * changes back. The language window replaces this one while it is open, and its Hidden event
 * brings this one back.
 */
namespace Vortane.Core.UI.Screens.Main;

public sealed class UISettingsModalWindow : UIModalWindow
{
    [Authored] private AudioControlLayout _musicControl = null!;
    [Authored] private AudioControlLayout _sfxControl = null!;
    [Authored] private LanguageLayout _language = null!;
    [Authored] private Button _privacyPolicyButton = null!;
    [Authored] private UILanguageSelectionModalWindow _languagesModal = null!;

    private AudioSettingsService _audioSettingsService = null!;
    private LanguageService _languageService = null!;
    private IPolicyService _policyService = null!;

    [Inject]
    public void Constructor(AudioSettingsService audioSettingsService, LanguageService languageService, IPolicyService policyService) =>
        (_audioSettingsService, _languageService, _policyService) = (audioSettingsService, languageService, policyService);

    public override void Show()
    {
        _musicControl.Fill(_audioSettingsService.GetMusicSettings());
        _sfxControl.Fill(_audioSettingsService.GetSfxSettings());
        _language.Text.Content = _languageService.GetLanguageTranslation(_languageService.GetCurrentLanguage(), rawLanguageFallback: true)!;
        // Hidden when there is no page to open.
        _privacyPolicyButton.SceneObject.Active = _policyService.PrivacyPolicyUrl.Length > 0;
        base.Show();
    }

    protected override void WhenStarted()
    {
        // The service handler is attached before Follow starts to listen to the controls, so no
        // change is raised without a receiver.
        _musicControl.Changed += _audioSettingsService.SetMusicSettings;
        _musicControl.Follow();
        _sfxControl.Changed += _audioSettingsService.SetSfxSettings;
        _sfxControl.Follow();
        _language.Button.Clicked.Add(ChooseLanguage);
        // Showing again rereads the current language, which updates its name after a choice.
        _languagesModal.Hidden.Add(Show);
        _privacyPolicyButton.Clicked.Add(OpenPrivacyPolicy);
    }

    private void ChooseLanguage()
    {
        // Hides this window first, so the two aren't shown together.
        Hide();
        _languagesModal.Show();
    }

    private void OpenPrivacyPolicy() => World.Device.OpenAddress(_policyService.PrivacyPolicyUrl);

    /// <summary>The volume of a channel, and whether it sounds at all.</summary>
    public sealed class AudioControlLayout
    {
        [Authored] public Slider VolumeSlider = null!;

        /// <summary>Selected while the channel is not muted.</summary>
        [Authored] public Toggle MuteToggle = null!;

        public event Action<AudioChannelSettings>? Changed;

        /// <summary>Only shows the values, without storing them.</summary>
        public void Fill(AudioChannelSettings settings)
        {
            // Set silently, because a Changed event from the slider would write the loaded value
            // straight back to the service.
            VolumeSlider.SetSilently(settings.Volume);
            MuteToggle.SetActive(!settings.IsMuted);
        }

        /// <summary>
        /// Call it once per control: a second call would add a second click handler, and the two
        /// would flip the toggle back and forth.
        /// </summary>
        public void Follow()
        {
            VolumeSlider.Changed.Add(_ => RaiseChanged());
            MuteToggle.Clicked.Add(toggle =>
            {
                // The toggle is flipped here before the event is raised, since RaiseChanged reads
                // the new state from it.
                toggle.SetActive(!toggle.IsActive);
                RaiseChanged();
            });
        }

        /// <summary>
        /// Sends volume and mute together, so changing one keeps the other. The toggle means
        /// "sounds", hence the negation: volume 0.5 with the toggle off gives 0.5 and IsMuted true.
        /// </summary>
        private void RaiseChanged() => Changed?.Invoke(new AudioChannelSettings(VolumeSlider.Value, !MuteToggle.IsActive));
    }

    public sealed class LanguageLayout
    {
        [Authored] public Button Button = null!;
        [Authored] public Text Text = null!;
    }
}
