namespace Vortane.Core.Battle.Client.Activity.UI;

/// <summary>A line of an activity's entry that says what is to be done.</summary>
public interface IUIActivityGoal : IUIObject, ISmoothActivation
{
    void SetData(ActivityGoal goal);
}
