namespace Vortane.Core;

/// <summary>Raises the weapon's slot in the window that the step before has opened.</summary>
public sealed class WeaponUpgradeItemInfoTutorialStep : WeaponTutorialStep
{
    protected override Task Execute(CancellationToken token)
    {
        SetStageStarted();
        return LeadToUpgrade(token);
    }
}
