namespace Vortane.Core.UI.Input;

/// <summary>The button that fills the magazine before it is empty.</summary>
public interface IReloadButton : IEnabling, IInteractable
{
    void StartReload(TimeSpan cooldown);

    void StopReload();
}
