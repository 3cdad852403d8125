namespace Vortane.Meta.Features.Inventory.Common.Model;

public interface IUpgradeableLevel
{
    /// <summary>From 0 on.</summary>
    int Level { get; }
}

public static class IUpgradeableLevelExtensions
{
    /// <summary>The level that players see, from 1 on.</summary>
    public static int GetUILevel(this IUpgradeableLevel level) => level.Level + 1;
}
