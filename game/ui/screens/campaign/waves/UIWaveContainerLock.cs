/*
 * Covers a wave's cards with a group that can fade as a whole, a lock image with its own fade, and
 * a list of check marks. The plain setters kill a running fade and jump to the new state, so an
 * older tween can't overwrite it. The smooth ones complete it, start from the opposite alpha and
 * return the new tween for the caller to chain.
 */
namespace Vortane.Core.UI.Screens;

/// <summary>Covers rewards that are not available yet or were collected: with a lock, or a mark on each card.</summary>
public sealed class UIWaveContainerLock : SceneComponent
{
    [Authored, Fill(From.Own)] private CanvasGroup _canvasGroup = null!;
    [Authored] private SceneObject _cardCheckTemplate = null!;
    [Authored] private Image _lock = null!;
    [Authored] private UICampaignMissionProgressSettings _settings = null!;

    private readonly List<SceneObject> _activeChecks = [];
    private Tween? _fade;
    private Tween? _lockFade;

    public void SetActive(bool isActive)
    {
        _fade?.Kill();
        _canvasGroup.Alpha = isActive ? 1 : 0;
        SceneObject.Active = isActive;
    }

    public void SetLockActive(bool isActive)
    {
        _lockFade?.Kill();
        SetLockAlpha(isActive ? 1 : 0);
        _lock.SceneObject.Active = isActive;
    }

    public Tween SetActiveSmooth(bool isActive)
    {
        _fade?.Complete();
        SceneObject.Active = true;
        _canvasGroup.Alpha = isActive ? 0 : 1;
        // A fade to 0 leaves the object active; only SetActive(false) switches it off.
        return _fade = _canvasGroup.FadeTo(isActive ? 1 : 0, _settings.WaveContainerLockObjectsFadeDuration);
    }

    public Tween SetLockActiveSmooth(bool isActive)
    {
        _lockFade?.Complete();
        _lock.SceneObject.Active = true;
        SetLockAlpha(isActive ? 0 : 1);
        return _lockFade = _lock.FadeTo(isActive ? 1 : 0, _settings.WaveContainerLockObjectsFadeDuration);
    }

    /// <param name="positions">The world positions of the marks; all other marks are removed.</param>
    public void SetCardChecks(params ReadOnlySpan<Vector3> positions)
    {
        // Marks are reused: going from 3 to 1 destroys the last two, and going from 1 to 3 copies
        // two more. Counting down keeps the remaining indexes valid while items are removed.
        for (var i = _activeChecks.Count - 1; i >= positions.Length; i--)
        {
            _activeChecks[i].Destroy();
            _activeChecks.RemoveAt(i);
        }

        while (_activeChecks.Count < positions.Length)
            _activeChecks.Add(World.Copy(_cardCheckTemplate, Transform));
        for (var i = 0; i < positions.Length; i++)
            _activeChecks[i].Transform.Position = positions[i];
    }

    private void SetLockAlpha(float alpha) => _lock.Color = _lock.Color with { A = alpha };
}
