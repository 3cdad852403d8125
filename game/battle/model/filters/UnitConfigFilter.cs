using Corestone.Runtime.ObjectFilter;

namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Accepts units of certain kinds; with an empty list, it accepts none.</summary>
public sealed class UnitConfigFilter : IFilter<UnitNetwork>
{
    [field: Authored] public List<UnitConfig> Configs { get; init; } = [];

    public bool IsMatching(UnitNetwork target)
    {
        if (target.UnitNetworkState.UnitConfig is not { } unitConfig)
            return false;
        foreach (var config in Configs)
        {
            if (config.Id == unitConfig.Id)
                return true;
        }

        return false;
    }
}
