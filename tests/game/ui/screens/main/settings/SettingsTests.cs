/*
 * Checks the settings window against the audio settings service, and the way to the languages and
 * back. The sliders and toggles are taken by their place in the window, where 0 is music and 1 is
 * sound effects, so a new order there changes what these tests touch.
 */
namespace Vortane.Tests;

public sealed class SettingsTests : IDisposable
{
    private readonly TestGame _game = TestGame.InMenu();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void OpeningChangesNothingAndEachControlItsOwnChannel()
    {
        var settings = _game.World.Container.Resolve<AudioSettingsService>();
        _game.Run(() => settings.SetMusicSettings(new AudioChannelSettings(0.4f, true)));
        _game.Press("Settings");
        _game.RunTicks(2);
        // Filling the controls with the stored values must not write anything back, so music keeps
        // 0.4 and the effects keep their default of 1.
        Assert.Equal((new AudioChannelSettings(0.4f, true), new AudioChannelSettings(1, false)), (settings.GetMusicSettings(), settings.GetSfxSettings()));

        var window = _game.World.Scenes.Single<UISettingsModalWindow>();
        _game.Run(() => window.GetAllBelow<Slider>()[1].Value = 0.5f);
        _game.World.Pointers.Tap((UiRect)window.GetAllBelow<Toggle>()[0].Transform);
        _game.RunTicks(1);
        Assert.Equal((new AudioChannelSettings(0.4f, false), new AudioChannelSettings(0.5f, false)), (settings.GetMusicSettings(), settings.GetSfxSettings()));
    }

    [Fact]
    public void LanguagesLeadBackToTheSettings()
    {
        _game.Press("Settings");
        _game.RunTicks(2);
        _game.Press("Choose");
        _game.RunTicks(2);
        _game.World.Pointers.Tap((UiRect)_game.World.Scenes.All<UILanguageToggle>().Single(toggle => toggle.Id == "Deutsch").Transform);
        _game.RunTicks(1);
        _game.Press("Cross");
        _game.RunTicks(2);
        var window = _game.World.Scenes.Single<UISettingsModalWindow>();
        // The window behind the languages must have changed its own words, too, without being
        // opened again.
        Assert.Contains(window.GetAllBelow<Text>(), text => text.Content == "Einstellungen");
        Assert.Contains(window.GetAllBelow<Text>(), text => text.Content == "Deutsch");
    }
}
