/*
 * Displays one poster with its countdown and records the press of the close button, which the
 * poster network polls each frame to decide whether the reward is lost.
 */
namespace Vortane.Infrastructure.Services.Ads.Posters;

/// <summary>Shows a poster over everything else and takes every touch.</summary>
public sealed class PosterPanel : SceneComponent
{
    [Authored] private Image _picture = null!;
    [Authored] private LocalText _words = null!;
    [Authored] private Text _countdown = null!;
    [Authored] private Button _closeButton = null!;

    public bool IsClosed { get; private set; }

    public void Show(Poster poster)
    {
        _picture.Sprite = poster.Picture;
        _words.Term = poster.Words;
        _closeButton.Clicked.Add(() => IsClosed = true);
    }

    /// <summary>
    /// Rounds up, so 2.1 seconds shows as 3, and a negative remainder shows as 0.
    /// </summary>
    public void SetTime(double seconds) => _countdown.Content = $"{Math.Ceiling(Math.Max(seconds, 0)):0}";
}
