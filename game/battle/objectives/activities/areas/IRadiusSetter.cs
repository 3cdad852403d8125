namespace Vortane.Core.Battle.Shared.Activity.CapturableArea;

/// <summary>A part that is as large as its area.</summary>
public interface IRadiusSetter
{
    float Radius { set; }
}
