/*
 * Swaps two layouts: each call sets both, one to the opposite of the other, whatever was shown
 * before.
 */
namespace Vortane.Core.UI.Input;

/// <inheritdoc cref="IVoiceChatButton"/>
public sealed class VoiceChatButton : SceneComponent, IVoiceChatButton
{
    [Authored] private SceneObject _activeLayout = null!;
    [Authored] private SceneObject _inactiveLayout = null!;

    public void SetActive(bool isActive)
    {
        _activeLayout.Active = isActive;
        _inactiveLayout.Active = !isActive;
    }
}
