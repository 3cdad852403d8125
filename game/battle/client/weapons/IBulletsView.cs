namespace Vortane.Core.Battle.Client;

/// <summary>Shows how many shots are left.</summary>
public interface IBulletsView
{
    void Init(UnitNetworkState unitNetworkState);

    /// <summary>Called when the unit is no longer shown.</summary>
    void Deinit();
}
