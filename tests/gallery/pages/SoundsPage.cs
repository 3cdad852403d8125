/*
 * Makes a button for each address under "sounds/" and lays them out in columns. Two sources on the
 * stage do the playing, so a short sound can be heard without stopping a long one.
 */
using System.Numerics;
using Engine;

namespace Gallery;

/// <summary>Every sound, to be heard by a press; the long ones play until another one is pressed.</summary>
public sealed class SoundsPage : IPage
{
    private const int Rows = 14;

    public string Title => "Sounds";

    public void Show(SceneObject stage, UiRect screen)
    {
        screen.AddPanel("back");
        var short_ = stage.Add<SoundSource>();
        var long_ = stage.Add<SoundSource>();
        (long_.Loop, long_.Group) = (true, Mixer.Music);
        var content = stage.World.Content;
        var names = content.Addresses.Where(address => address.StartsWith("sounds/", StringComparison.Ordinal)).ToArray();
        for (var i = 0; i < names.Length; i++)
        {
            var clip = content.LoadNow<SoundClip>(names[i]);
            // Clips over 10 s loop in the music group; one of exactly 10 s counts as short. Clip
            // and source are declared inside the loop, so each button keeps its own.
            var source = clip.Length > 10 ? long_ : short_;
            var button = screen.AddButton($"{clip.Name}   {clip.Length:0.0} s", clip.Length > 10 ? "primary" : "secondary", () =>
            {
                source.Clip = clip;
                source.Play();
            });
            var rect = (UiRect)button.Transform;
            rect.AnchorMin = rect.AnchorMax = rect.Pivot = Vector2.UnitY;
            rect.SizeDelta = new Vector2(340, 54);
            // Fills columns from the top: button 15 is the second in the second column, at (428,
            // -124).
            rect.AnchoredPosition = new Vector2(64 + i / Rows * 364, -56 - i % Rows * 68);
        }
    }
}
