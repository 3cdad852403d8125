namespace Vortane.Core.UI.Screens;

/// <summary>Marks the way to the workshop while there is something to merge.</summary>
public sealed class UIEquipmentMergeNotifierController : UINotifierTickableController
{
    private EquipmentMergeService _mergeService = null!;

    [Inject]
    public void Constructor(TickableJobService tickService, EquipmentMergeService mergeService)
    {
        Constructor(tickService);
        _mergeService = mergeService;
    }

    protected override void Tick()
    {
        if (_mergeService.HasPotentialMerge())
            NotifierView.Show();
        else
            NotifierView.Hide();
    }
}
