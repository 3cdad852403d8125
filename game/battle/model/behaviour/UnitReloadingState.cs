namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>A full magazine, for who is not disturbed meanwhile.</summary>
public sealed class UnitReloadingState(UnitNetwork unit) : TimedState(unit, BehaviourState.Reload)
{
    protected override async Task RunAsync(int run)
    {
        if (Unit.RangeWeapon is not { } weapon)
        {
            Leave();
            return;
        }

        await Wait.Seconds(weapon.ReloadSeconds);
        if (IsLeft(run))
            return;
        Unit.UnitNetworkState.PatronsCount = Unit.UnitNetworkState.MaxPatrons;
        Leave();
    }
}
