namespace Vortane.Core.Battle.Shared.Activity.Activities.SapperActivity;

/// <summary>How large an area is and how it is captured.</summary>
public interface ICapturableAreaConfig
{
    float Radius { get; }
    float RequiredCapturePoints { get; }

    ICaptureRate GetCaptureRate(int invadersCount);
}
