namespace Vortane.Core.Battle.Client.Activity.Activities.SapperActivity;

/// <summary>Shows how far an area has been captured, in points.</summary>
public interface ICaptureProgressReceiver
{
    float MaxProgress { set; }
    float CurrentProgress { set; }
}
