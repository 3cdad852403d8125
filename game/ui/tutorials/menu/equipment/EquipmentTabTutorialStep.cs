namespace Vortane.Core;

/// <summary>To the equipment, on the heroes screen.</summary>
public sealed class EquipmentTabTutorialStep : EmptySlotTutorialStep
{
    protected override Task Execute(CancellationToken token)
    {
        SetStageStarted();
        return ShowTip(EquipmentTabTip(), token);
    }
}
