namespace Vortane.Core.UI;

/// <summary>The panel with the player's buttons.</summary>
public interface IUIPlayerInputMediator
{
    /// <summary>Off while the hero lies: then nothing of it takes a touch either.</summary>
    void SetActive(bool isActive);
}
