namespace Vortane.Core;

/// <summary>Makes the player upgrade the weapon's slot in the window that the last step has opened.</summary>
public sealed class WeaponUpgradeItemInfoTutorialStep : WeaponTutorialStep
{
    protected override Task Execute(CancellationToken token)
    {
        SetStageStarted();
        return LeadToUpgrade(token);
    }
}
