namespace Vortane.Core.Network.Server;

/// <summary>The heroes that ally bots may be, in order of preference, and the weapons that they may carry.</summary>
public sealed class AllyBotRoster : ScriptableRoster<UnitConfig>
{
    [field: Authored] public IReadOnlyList<RangeWeaponConfig> RangeWeaponConfigs { get; init; } = [];
}
