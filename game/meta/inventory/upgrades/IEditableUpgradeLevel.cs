namespace Vortane.Meta.Features.Inventory.Common;

/// <summary>For the table, which numbers its levels.</summary>
public interface IEditableUpgradeLevel
{
    void SetRank(int rank);

    void SetLevel(int level);
}
