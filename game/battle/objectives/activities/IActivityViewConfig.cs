namespace Vortane.Core.Battle.Client.Activity;

/// <summary>How a task is told to the player.</summary>
public interface IActivityViewConfig
{
    ActivityDescription InPanelDescription { get; }
    ActivityDescription InPopUpDescription { get; }
}
