/*
 * Compares the authored type with the one in the unit's config.
 */
using Corestone.Runtime.ObjectFilter;

namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Accepts robots of a certain sort.</summary>
public sealed class UnitBotTypeFilter : IFilter<UnitNetwork>
{
    [field: Authored] public BattleBotType Type { get; init; }

    /// <summary>
    /// Without a config the left side is null, which equals no Type.
    /// </summary>
    public bool IsMatching(UnitNetwork target) => target.UnitNetworkState.UnitConfig?.BotType == Type;
}
