namespace Vortane.Core;

/// <summary>Fills an empty slot, from the main menu on.</summary>
public sealed class EquipmentTutorialStep : EmptySlotTutorialStep
{
    [Authored] private Term _tipTerm;

    protected override async Task Execute(CancellationToken token)
    {
        if (IsDressed)
            return;
        await LeadToHeroes(_tipTerm, token);
        await ShowTip(EquipmentTabTip(), token);
        await LeadToCard(token);
        await LeadToEquipping(token);
    }
}
