namespace Vortane.Core.Battle.Client.Activity.Activities.SapperActivity;

/// <summary>Shows how many heroes are capturing an area.</summary>
public interface ICaptureSpeedReceiver
{
    int CaptureSpeed { set; }
}
