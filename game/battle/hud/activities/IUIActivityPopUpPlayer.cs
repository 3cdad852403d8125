namespace Vortane.Core.Battle.Client.Activity.UI;

/// <summary>Announces an activity on a card that flies to the panel.</summary>
public interface IUIActivityPopUpPlayer
{
    void Play(ActivityDescription description, Action? completedCallback = null);

    /// <summary>Leaves out a card that still waits for its turn: what it asks for is over.</summary>
    void Skip(ActivityDescription description);
}
