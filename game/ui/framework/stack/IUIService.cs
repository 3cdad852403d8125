namespace Vortane.Core.UI;

/// <summary>The stack of screens. Its top is what the player sees.</summary>
public interface IUIService
{
    IUIScreen? ActiveScreen { get; }

    /// <summary>The name of the last screen that was opened or became visible again.</summary>
    string? LastSeenScreenName { get; }

    /// <summary>Shows a screen of a class: the top one if it has that class, else a new one on top of it.</summary>
    Task<T> ShowAsync<T>() where T : UIScreen;

    /// <summary>
    /// Removes the uppermost screen of a class. The screens below are not shown again: the caller shows the next one.
    /// </summary>
    void Hide<T>() where T : UIScreen;

    void HideAll();
    void HideAllExcept<T>() where T : UIScreen;

    /// <summary>Removes the top screen and shows the one below it; the last screen is never removed.</summary>
    void ShowPrevious();

    event Action<IUIScreen>? ScreenShown;

    /// <summary>Raised before the screen is destroyed.</summary>
    event Action<IUIScreen>? ScreenHidden;
}
