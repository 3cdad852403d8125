namespace Vortane.Core;

/// <summary>The first upgrade of the weapon's slot.</summary>
public sealed class WeaponUpgradeTutorialStep : WeaponTutorialStep
{
    [Authored] private Term _tipTerm;

    protected override async Task Execute(CancellationToken token)
    {
        await LeadToWeapon(_tipTerm, token);
        await LeadToUpgrade(token);
    }
}
