namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>A full magazine, for who is not disturbed meanwhile.</summary>
public sealed class UnitReloadingState(UnitNetwork unit) : TimedState(unit, BehaviourState.Reload)
{
    protected override async Task RunAsync(CancellationToken token)
    {
        if (Unit.RangeWeapon is not { } weapon)
        {
            Leave();
            return;
        }

        if (!await Passes(weapon.ReloadSeconds, token))
            return;
        Unit.UnitNetworkState.PatronsCount = Unit.UnitNetworkState.MaxPatrons;
        Leave();
    }
}
