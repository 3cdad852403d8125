namespace Vortane.Core.Battle.Client.Activity.UI;

/// <summary>Announces an activity on a card that flies to the panel.</summary>
public interface IUIActivityPopUpPlayer
{
    void Play(ActivityDescription description, Action? completedCallback = null);

    /// <summary>Removes a card that still waits for its turn, because its activity is over.</summary>
    void Skip(ActivityDescription description);
}
