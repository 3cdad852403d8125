namespace Vortane.Infrastructure.Services.Ads.Posters;

/// <summary>One of the game's own advertisements.</summary>
public sealed class Poster : Asset
{
    [Authored] private Sprite _picture = null!;
    [Authored] private Term _words;

    public Sprite Picture => _picture;
    public Term Words => _words;
}
