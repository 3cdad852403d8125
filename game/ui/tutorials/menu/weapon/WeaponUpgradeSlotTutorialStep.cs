namespace Vortane.Core;

/// <summary>Leads to the window of the hero's weapon.</summary>
public sealed class WeaponUpgradeSlotTutorialStep : WeaponTutorialStep
{
    [Authored] private Term _tipTerm;

    protected override Task Execute(CancellationToken token) => LeadToWeapon(_tipTerm, token);
}
