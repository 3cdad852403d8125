/*
 * Paints a bar's fill and background by side, or in one colour while the unit is invincible. The
 * side's colours are remembered in SetColor, and UpdateBarState brings them back.
 */
namespace Vortane.Core.UI;

/// <summary>Gives a bar the colour of its side.</summary>
public sealed class BarColor : SceneComponent
{
    [Authored] private Image _fillImage = null!;
    [Authored] private Image _backgroundImage = null!;
    [Authored] private BarColorRepository _colorRepository = null!;

    // Restored when the unit can be hurt again.
    private Color _defaultColor = Color.White, _defaultBackgroundColor = Color.White;

    public void UpdateColor(bool isLocalPlayer, BattleUnitType battleUnitType)
    {
        // The local player is tested first, since that unit is a player too and would otherwise
        // get the friend colours.
        var colors = _colorRepository;
        if (isLocalPlayer)
            SetColor(colors.SelfColor, colors.SelfColorDark);
        else if (battleUnitType == BattleUnitType.Player)
            SetColor(colors.FriendColor, colors.FriendColorDark);
        else
            SetColor(colors.EnemyColor, colors.EnemyColorDark);
    }

    public void SetColor(Color color, Color darkColor)
    {
        (_defaultColor, _defaultBackgroundColor) = (color, darkColor);
        // Show itself doesn't store anything, so the invulnerability colour can't overwrite the
        // colours to be restored. Before the first SetColor, restoring gives white.
        Show(color, darkColor);
    }

    public void UpdateBarState(bool isInvincible)
    {
        if (isInvincible)
            Show(_colorRepository.InvulnerabilityColor, _colorRepository.InvulnerabilityColor);
        else
            Show(_defaultColor, _defaultBackgroundColor);
    }

    private void Show(Color fill, Color background) => (_fillImage.Color, _backgroundImage.Color) = (fill, background);
}
