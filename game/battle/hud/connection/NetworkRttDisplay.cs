namespace Vortane.Core.UI.Hud;

/// <summary>Shows developers how long a message takes to the server and back.</summary>
public sealed class NetworkRttDisplay : SceneComponent
{
    [Authored] private string _rttLabelFormat = "RTT: {0} ms";

    /// <summary>The entry with the nearest time is used; without any the label is white.</summary>
    [Authored] private RttColor[] _rttColors = [];

    [Authored] private LayoutSettings _layoutSettings = new();

    private Preferences _preferences = null!;
    private int _shown = -1;
    private string _text = "";

    [Inject]
    public void Constructor(Preferences preferences) => _preferences = preferences;

    /// <summary>Draws nothing outside developer mode, or without a connection.</summary>
    protected override void Frame()
    {
        if (!World.Network.ClientActive || !_preferences.IsDevMode)
            return;
        var rtt = (int)MathF.Round(World.Network.Client.RoundTrip * 1000);
        if (rtt != _shown)
            (_shown, _text) = (rtt, string.Format(_rttLabelFormat, rtt));
        World.Labels.Add(new ScreenLabel(_layoutSettings.GetArea(World.Canvases.ScreenSize), _text, ColorOf(rtt)));
    }

    private Color ColorOf(int rtt)
    {
        var (color, nearest) = (Color.White, float.PositiveInfinity);
        foreach (var entry in _rttColors)
        {
            if (MathF.Abs(entry.Rtt - rtt) is var distance && distance < nearest)
                (color, nearest) = (entry.Color, distance);
        }

        return color;
    }
}
