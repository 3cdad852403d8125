namespace Vortane.Meta.Features.Inventory.Common;

/// <summary>Allows the table of levels to number them.</summary>
public interface IEditableUpgradeLevel
{
    void SetRank(int rank);

    void SetLevel(int level);
}
