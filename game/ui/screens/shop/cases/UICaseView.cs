/*
 * Switches between a closed and an open look, with lights for the open one. StartOpening plays the
 * clip, and either the clip's event or an early press on the window ends in SetOpen, which raises
 * Open. SetClosed has to come before the view is used for another draw.
 */
namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Shows a case and how it opens. The clip calls <see cref="OnOpenEvent"/> when the lid goes up.</summary>
public sealed class UICaseView : SceneComponent
{
    [Authored] private ParticleSystemEmitter _sparksEmitter = null!;
    [Authored] private ParticleSystemEmitter _shineEmitter = null!;
    [Authored] private UiRect _rewardSpawnPoint = null!;
    [Authored] private SceneObject _closedState = null!;
    [Authored] private SceneObject _openState = null!;
    [Authored] private ClipPlayer _openAnimation = null!;
    [Authored("caseType")] private CaseType _type;

    /// <summary>
    /// Lets the clip's event and a press both call SetOpen while Open is raised only once for each
    /// opening.
    /// </summary>
    private bool _isOpen;

    public event Action? Open;

    public UiRect RewardSpawnPoint => _rewardSpawnPoint;
    public CaseType Type => _type;

    public void StartOpening()
    {
        _shineEmitter.Stop();
        ShowState(isOpen: false);
        _openAnimation.Play();
    }

    /// <summary>Does nothing if the case is already open.</summary>
    public void SetOpen()
    {
        if (_isOpen)
            return;
        // Stopped because a press can open the case before the clip has reached its event.
        _openAnimation.Stop();
        ShowState(isOpen: true);
        ShowLights(true);
        // Raised last, so that listeners find the case already open and lit.
        Open?.Invoke();
    }

    public void SetClosed()
    {
        ShowLights(false);
        ShowState(isOpen: false);
    }

    [ClipEvent]
    public void OnOpenEvent() => SetOpen();

    private void ShowState(bool isOpen)
    {
        _isOpen = isOpen;
        _closedState.Active = !isOpen;
        _openState.Active = isOpen;
    }

    private void ShowLights(bool isShown)
    {
        foreach (var emitter in (ReadOnlySpan<ParticleSystemEmitter>)[_sparksEmitter, _shineEmitter])
        {
            emitter.SceneObject.Active = isShown;
            if (isShown)
                emitter.Play();
            else
                emitter.Stop();
        }
    }
}
