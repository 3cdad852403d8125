/*
 * Offers a button for each sound below the given folders. Show makes two sources on the stage, a
 * looping one in the music group and a plain one, and the length of a clip decides which of them
 * its button uses. All buttons of a kind share one source, so a new clip takes the place of the
 * former one.
 */
using Engine;

namespace Gallery;

/// <summary>Buttons that play the sounds; long ones play until another button is pressed.</summary>
/// <param name="folders">Folders below "sounds".</param>
public sealed class SoundsPage(string title, params string[] folders) : IPage
{
    private const int Rows = 14;

    public string Title => title;

    public void Show(SceneObject stage, UiRect screen)
    {
        screen.AddPanel("back");
        var effects = stage.Add<SoundSource>();
        var music = stage.Add<SoundSource>();
        (music.Loop, music.Group) = (true, Mixer.Music);
        var content = stage.World.Content;
        // The slash after the folder keeps out folders whose names merely begin the same way.
        var names = content.Addresses.Where(address => folders.Any(folder => address.StartsWith($"sounds/{folder}/", StringComparison.Ordinal))).ToArray();
        for (var i = 0; i < names.Length; i++)
        {
            var clip = content.LoadNow<SoundClip>(names[i]);
            // A clip of exactly 10 seconds still counts as an effect and does not loop.
            var (source, look) = clip.Length > 10 ? (music, "primary") : (effects, "secondary");
            var button = screen.AddButton($"{clip.Name}   {clip.Length:0.0} s", look, () =>
            {
                source.Clip = clip;
                source.Play();
            });
            var rect = (UiRect)button.Transform;
            rect.AnchorMin = rect.AnchorMax = rect.Pivot = Vector2.UnitY;
            rect.SizeDelta = new Vector2(340, 54);
            // Fills columns from top to bottom: button 15 is the second in the second column, at
            // (428, -124).
            rect.AnchoredPosition = new Vector2(64 + i / Rows * 364, -56 - i % Rows * 68);
        }
    }
}
