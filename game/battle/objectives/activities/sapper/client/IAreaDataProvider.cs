namespace Vortane.Core.Battle.Client.Activity.Activities.SapperActivity;

/// <summary>Knows something about each area.</summary>
public interface IAreaDataProvider<out TData>
{
    TData Get(string areaId);
}
