namespace Vortane.Core.Battle.Server;

/// <summary>Casts the unit's special ability right after another one, unless that was interrupted.</summary>
public sealed class SpecialImpactAfterOtherLauncher : UnitServerModuleComponent
{
    [Authored] private ImpactConfig _otherImpact = null!;

    protected override void OnInit(UnitNetwork unit) => Subscriptions.Add(unit.ImpactState.CastFinished, OnCastFinished);

    private void OnCastFinished(string impactId)
    {
        if (impactId == _otherImpact.Id && Unit?.ImpactRoster?.Special is { CanExecute: true } special)
            special.Execute();
    }
}
