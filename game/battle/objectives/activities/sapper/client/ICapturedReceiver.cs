namespace Vortane.Core.Battle.Client.Activity.Activities.SapperActivity;

/// <summary>Shows whether a hero is capturing an area.</summary>
public interface ICapturedReceiver
{
    bool IsCaptured { set; }
}
