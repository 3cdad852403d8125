namespace Vortane.Core.Battle.UI;

/// <summary>Shows the health of the boss in the battle.</summary>
public interface IUIBossPhasesMediator
{
    void Init(UnitNetworkState unitNetworkState);

    void Deinit();
}
