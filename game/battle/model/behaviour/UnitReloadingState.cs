namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Fills the magazine. A reload that is interrupted goes on later where it was.</summary>
public sealed class UnitReloadingState(UnitNetwork unit) : TimedState(unit, BehaviourState.Reload)
{
    protected override async Task RunAsync(int run)
    {
        if (Unit.RangeWeapon is null)
        {
            Leave();
            return;
        }

        await Wait.Seconds(Unit.UnitNetworkState.ReloadLeft);
        if (IsLeft(run))
            return;
        Unit.UnitNetworkState.PatronsCount = Unit.UnitNetworkState.MaxPatrons;
        Leave();
    }
}
