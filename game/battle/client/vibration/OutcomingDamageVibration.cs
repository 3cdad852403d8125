/*
 * Ties a vibration to a weapon, which BattleVibrationConfig compares by Id, not by reference.
 */
namespace Vortane.Core.Battle.Client.Vibration;

public sealed class OutcomingDamageVibration
{
    [field: Authored] public WeaponConfig Weapon { get; init; } = null!;

    [field: Authored] public VibrationParameters Parameters { get; init; } = new();
}
