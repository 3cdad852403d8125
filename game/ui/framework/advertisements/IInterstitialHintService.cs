namespace Vortane.Core.Scripts.UI.InterstitialHint;

/// <summary>Says beforehand that an advertisement is about to come.</summary>
public interface IInterstitialHintService
{
    /// <param name="onShown">Called once, when the time is up.</param>
    void ShowHint(Action? onShown);

    void ShowHint(float hintTimeSeconds, Action? onShown);

    /// <summary>Cancels the advertisement: no callback is called.</summary>
    void HideHint();
}
