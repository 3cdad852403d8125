namespace Vortane.Core.UI;

/// <summary>Shows and hides a thing with a fade.</summary>
public interface ISmoothActivator
{
    /// <summary>True from the start of the fade-in to the start of the fade-out.</summary>
    bool IsActive { get; }

    /// <summary>Returns false and does nothing if it is shown already.</summary>
    bool TryActivate();

    void SetActive(bool isActive, Action? onStart = null, Action? onComplete = null);

    /// <summary>Activates the object at once, then fades it in.</summary>
    void Activate(Action? onStart = null, Action? onComplete = null);

    /// <summary>Fades the object out, then deactivates it.</summary>
    void Deactivate(Action? onStart = null, Action? onComplete = null);
}
