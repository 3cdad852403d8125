namespace Vortane.Core.Battle.Client.Activity.Activities.SapperActivity;

/// <summary>Provides data about each area.</summary>
public interface IAreaDataProvider<out TData>
{
    TData Get(string areaId);
}
