namespace Vortane.Core.UI.Hud;

/// <summary>The colour for a round trip of about this time.</summary>
public sealed class RttColor
{
    /// <summary>Milliseconds.</summary>
    [field: Authored] public float Rtt { get; init; }

    [field: Authored] public Color Color { get; init; } = Color.White;
}
