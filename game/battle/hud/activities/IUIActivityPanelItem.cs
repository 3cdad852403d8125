namespace Vortane.Core.Battle.Client.Activity;

/// <summary>One activity in the panel: a title and what is to be done.</summary>
public interface IUIActivityPanelItem : IUIBarPanelItem
{
    void SetCompleted();

    /// <summary>What it shows at the moment.</summary>
    ActivityDescription BuildDescription();

    void SetTitle(string title);

    void AddGoals(IEnumerable<ActivityGoal> goals);

    /// <summary>Replaces an equal goal.</summary>
    void AddGoal(ActivityGoal goal);

    void RemoveGoals(IEnumerable<ActivityGoal> goals);

    void RemoveGoal(ActivityGoal goal);

    /// <summary>Shows a line that still belongs to the caller.</summary>
    void AddGoal(IUIActivityGoal goal);

    void RemoveGoal(IUIActivityGoal goal);
}
