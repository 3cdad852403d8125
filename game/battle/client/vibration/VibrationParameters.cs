/*
 * Carries settings for both kinds of vibration; BattleVibrationMediator reads only those that Type
 * selects, while Cooldown applies to either kind.
 */
namespace Vortane.Core.Battle.Client.Vibration;

/// <summary>How a device vibrates.</summary>
public sealed class VibrationParameters
{
    [field: Authored] public VibrationType Type { get; init; }

    [field: Authored] public OneShotParameters OneShotParameters { get; init; } = new();

    [field: Authored] public PatternParameters PatternParameters { get; init; } = new();

    [field: Authored] public VibrationCooldown Cooldown { get; init; } = new();
}
