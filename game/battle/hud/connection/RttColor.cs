namespace Vortane.Core.UI.Hud;

/// <summary>How a round trip of about so long is shown.</summary>
public sealed class RttColor
{
    /// <summary>Milliseconds.</summary>
    [field: Authored] public float Rtt { get; init; }

    [field: Authored] public Color Color { get; init; } = Color.White;
}
