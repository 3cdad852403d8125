/*
 * Holds the palette that BarColor reads: a main colour for the fill and a dark one for the
 * background of each side.
 */
namespace Vortane.Core.UI;

/// <summary>The colours of the player's own hero, of friends and of enemies.</summary>
public sealed class BarColorRepository : SceneComponent
{
    [field: Authored] public Color SelfColor { get; private set; }
    [field: Authored] public Color EnemyColor { get; private set; }
    [field: Authored] public Color FriendColor { get; private set; }
    /// <summary>
    /// Has no dark partner, because BarColor uses it for both images.
    /// </summary>
    [field: Authored] public Color InvulnerabilityColor { get; private set; }
    [field: Authored] public Color SelfColorDark { get; private set; }
    [field: Authored] public Color EnemyColorDark { get; private set; }
    [field: Authored] public Color FriendColorDark { get; private set; }
}
