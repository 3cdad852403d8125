/*
 * Passes the calls on to the popup. Hiding uses the same Close as the popup's button, so the
 * waiting callback is called then too.
 */
namespace Vortane.Core.Scripts.UI.RewardedVideoError;

/// <inheritdoc cref="IRewardedVideoErrorService"/>
public sealed class UIRewardedVideoErrorService : SceneComponent, IRewardedVideoErrorService
{
    [Authored] private UIRewardedVideoErrorPopup _errorPopup = null!;

    public void ShowUnavailable(Action? closeCallback) => _errorPopup.Open(closeCallback);

    public void HideUnavailable() => _errorPopup.Close();
}
