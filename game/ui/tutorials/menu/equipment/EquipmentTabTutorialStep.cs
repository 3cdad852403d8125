namespace Vortane.Core;

/// <summary>Leads to the equipment tab of the heroes screen.</summary>
public sealed class EquipmentTabTutorialStep : EmptySlotTutorialStep
{
    protected override Task Execute(CancellationToken token)
    {
        SetStageStarted();
        return ShowTip(EquipmentTabTip(), token);
    }
}
