namespace Vortane.Core.UI;

/// <summary>The stack of screens. Its top is what the player sees.</summary>
public interface IUIService
{
    IUIScreen? ActiveScreen { get; }

    /// <summary>The name of the last screen that was pushed or uncovered.</summary>
    string? LastSeenScreenName { get; }

    /// <summary>Shows a screen of a class: the top one again when it is of that class, else a new one on top of it.</summary>
    Task<T> ShowAsync<T>() where T : UIScreen;

    /// <summary>Removes the uppermost screen of a class. What lies below stays as it is: the caller shows the next one.</summary>
    void Hide<T>() where T : UIScreen;

    void HideAll();
    void HideAllExcept<T>() where T : UIScreen;

    /// <summary>Removes the top and uncovers what lies below it; the last screen stays.</summary>
    void ShowPrevious();

    event Action<IUIScreen>? ScreenShown;

    /// <summary>Raised before the screen is destroyed.</summary>
    event Action<IUIScreen>? ScreenHidden;
}
