namespace Vortane.Core.UI.Input;

/// <summary>A button that switches voices on and off.</summary>
public interface IVoiceChatButton
{
    void SetActive(bool isActive);
}
