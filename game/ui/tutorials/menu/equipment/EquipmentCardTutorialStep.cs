namespace Vortane.Core;

/// <summary>The card of something that fills an empty slot.</summary>
public sealed class EquipmentCardTutorialStep : EmptySlotTutorialStep
{
    protected override Task Execute(CancellationToken token)
    {
        SetStageStarted();
        return LeadToCard(token);
    }
}
