namespace Vortane.Core;

/// <summary>Leads to the card of an item for an empty slot.</summary>
public sealed class EquipmentCardTutorialStep : EmptySlotTutorialStep
{
    protected override Task Execute(CancellationToken token)
    {
        SetStageStarted();
        return LeadToCard(token);
    }
}
