/*
 * Holds the settings of a count and tells readers which of them apply; it doesn't work out the
 * number itself.
 */
namespace Vortane.Core.Battle.Impact.Effect;

/// <summary>A fixed number, or the number of players.</summary>
public sealed class CountData
{
    public enum CountType
    {
        Exact = 0,
        ByPlayers = 1,
    }

    [field: Authored] public CountType Type { get; init; }

    [field: Authored] public int ExactCount { get; init; }

    [field: Authored] public bool UseLimits { get; init; }

    [field: Authored] public MinMaxInt Limits { get; init; }

    public bool IsExactMode => Type == CountType.Exact;

    /// <summary>
    /// Limits matter only when counting by players; with Exact, UseLimits is ignored.
    /// </summary>
    public bool IsLimitsMode => Type == CountType.ByPlayers && UseLimits;
}
