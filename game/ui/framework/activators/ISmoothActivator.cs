namespace Vortane.Core.UI;

/// <summary>Shows and hides a thing with a fade.</summary>
public interface ISmoothActivator
{
    /// <summary>True from the start of a showing to the start of a hiding.</summary>
    bool IsActive { get; }

    /// <summary>False, and nothing happens, when it is shown already.</summary>
    bool TryActivate();

    void SetActive(bool isActive, Action? onStart = null, Action? onComplete = null);

    /// <summary>There at once, then fades in.</summary>
    void Activate(Action? onStart = null, Action? onComplete = null);

    /// <summary>Fades out, then goes.</summary>
    void Deactivate(Action? onStart = null, Action? onComplete = null);
}
