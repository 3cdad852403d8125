namespace Vortane.Meta.Features.Inventory.Common;

/// <summary>A table of levels.</summary>
public interface IUpgradeConfig<out T>
{
    IReadOnlyList<T> Levels { get; }
}
