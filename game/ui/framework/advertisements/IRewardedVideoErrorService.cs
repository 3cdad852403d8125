namespace Vortane.Core.Scripts.UI.RewardedVideoError;

/// <summary>Says that no advertisement is available.</summary>
public interface IRewardedVideoErrorService
{
    /// <param name="closeCallback">Called when the player has read it.</param>
    void ShowUnavailable(Action? closeCallback);

    /// <summary>Closes the message as if the player had read it, because its reason has gone.</summary>
    void HideUnavailable();
}
