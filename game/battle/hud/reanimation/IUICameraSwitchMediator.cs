namespace Vortane.Core.UI;

/// <summary>Lets a player whose hero is down watch the others.</summary>
public interface IUICameraSwitchMediator
{
    void SetNonPlayerUnits(IEnumerable<UnitNetwork> units);

    void SetPlayerUnit(UnitNetwork unit);
}
