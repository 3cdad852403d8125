/*
 * Ties the gate indication to the life of this handler: the constructor clears the target gates,
 * and disposing the handler disposes the indication.
 */
namespace Vortane.Core.Battle.Client.Activity;

/// <summary>Owns the countdowns of the gates beside the task's entry in the panel.</summary>
public sealed class SurviveArenaActivityClientUIHandler : ClientActivityUIHandler<UIActivityPanelItem, IUIActivityGoal>
{
    private readonly IWaveGateIndication _gateIndication;

    public SurviveArenaActivityClientUIHandler(
        IReadOnlySurviveArenaActivityTaskState taskState, IUIActivityPanel activityPanel, SurviveArenaActivityViewConfig viewConfig,
        IReadOnlyList<WaveGate> gates, IWaveGateIndication gateIndication)
        : base(taskState, activityPanel, viewConfig)
    {
        _gateIndication = gateIndication;
        foreach (var gate in gates.OfTargets(taskState.Config))
            gateIndication.StopIndication(gate);
    }

    /// <summary>
    /// The handler owns the indication it was given, so nobody else may dispose it:
    /// WaveGateIndication throws on a second call.
    /// </summary>
    protected override void Dispose(bool dispose) => _gateIndication.Dispose();
}
