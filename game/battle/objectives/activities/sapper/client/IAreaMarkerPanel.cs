namespace Vortane.Core.Battle.Client.Activity.Activities.SapperActivity;

/// <summary>Lets the player find areas that are off the screen.</summary>
public interface IAreaMarkerPanel
{
    void Add(string id, Transform transform);
    void Remove(Transform transform);
}
