namespace Vortane.Core.Battle.Client.Activity.Activities.SapperActivity;

/// <summary>Shows areas that can be captured, each once.</summary>
public interface IAreaViewSpawner
{
    void SpawnViewFor(CapturableArea area);
    void UnspawnViewFor(CapturableArea area);
}
