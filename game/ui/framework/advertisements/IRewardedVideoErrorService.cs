namespace Vortane.Core.Scripts.UI.RewardedVideoError;

/// <summary>Says that there is no advertisement to be had.</summary>
public interface IRewardedVideoErrorService
{
    /// <param name="closeCallback">Called when the player has read it.</param>
    void ShowUnavailable(Action? closeCallback);
}
