namespace Vortane.Core.UI.Input;

/// <summary>The button of the ultimate, with the energy that it still needs.</summary>
public interface IUltimateButton : IEnabling, IInteractable
{
    IEnergyProgress EnergyProgress { get; }

    void SetActive(bool isActive);

    void SetIcon(Sprite? icon);
}
