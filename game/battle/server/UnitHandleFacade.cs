/*
 * Ends what a dead unit was doing: its casts are interrupted, its death impact runs if it can, and
 * its effects are removed. ServerMediator calls HandleDead when a unit has died.
 */
namespace Vortane.Core.Network.Server;

/// <summary>Handles the death of units.</summary>
public sealed class UnitHandleFacade
{
    public void HandleDead(UnitNetwork deadUnit)
    {
        if (deadUnit.ImpactRoster is IServerImpactModelRoster roster)
        {
            // Comes before the death impact, which could otherwise be interrupted right after its
            // start.
            InterruptAllCastingImpacts(roster);
            TryExecuteImpactAfterDeath(roster.Death);
        }

        // Also runs when the roster isn't a server roster and the steps above are skipped.
        deadUnit.UnitNetworkEffects.ServerRemoveAll();
    }

    public void InterruptAllCastingImpacts(IServerImpactModelRoster impactModelRoster)
    {
        foreach (var model in impactModelRoster.AllImpacts)
        {
            if (model.IsCasting)
                model.Interrupt();
        }
    }

    public bool TryExecuteImpactAfterDeath(IServerImpactModel deathImpactModel)
    {
        if (!deathImpactModel.CanExecute)
            return false;
        deathImpactModel.Execute();
        return true;
    }
}
