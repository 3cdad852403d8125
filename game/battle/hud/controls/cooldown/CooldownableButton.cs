namespace Vortane.Core.UI.Input;

/// <summary>
/// A button with two looks: ready and cooling down. The cooldown goes on while the panel around it is hidden, like that
/// of the ability.
/// </summary>
public sealed class CooldownableButton : SceneComponent, IInteractable
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] private Button _button = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private UICooldownComponent[] _cooldownComponents = null!;
    [Authored] private SceneObject[] _buttonLayoutObjects = [];
    [Authored] private SceneObject[] _cooldownLayoutObjects = [];

    private CancellationTokenSource? _cts;
    private TimeSpan _elapsed;

    public bool IsInteractable => _button.Interactable;

    /// <summary>Whether it is active itself, even if the panel around it is hidden.</summary>
    public bool IsUsable => _button.Exists() && _button.SceneObject is { Active: true };

    public void SetInteractable(bool interactable) => _button.Interactable = interactable;

    /// <summary>Starts a cooldown. The part that an earlier one has already filled stays filled.</summary>
    public void StartCooldown(TimeSpan cooldown)
    {
        var elapsed = _elapsed;
        StopCooldown();
        ShowLayout(isReady: false);
        _elapsed = elapsed;
        _cts = new CancellationTokenSource();
        CountDown(cooldown + elapsed, _cts.Token).Forget();
    }

    /// <summary>Makes it ready at once.</summary>
    public void StopCooldown()
    {
        _elapsed = TimeSpan.Zero;
        CancelCountdown();
        if (IsUsable)
            ClearComponents();
        ShowLayout(isReady: true);
    }

    /// <summary>Shows it as not ready, while the remaining time is not known yet.</summary>
    public void StartInfiniteCooldown()
    {
        StopCooldown();
        ClearComponents();
        ShowLayout(isReady: false);
    }

    protected override void WhenDestroyed() => CancelCountdown();

    private async Task CountDown(TimeSpan total, CancellationToken token)
    {
        while (_elapsed < total && IsUsable)
        {
            UpdateComponents(_elapsed, total);
            if (await Wait.NextFrame(token).OrCancelled())
                return;
            _elapsed += TimeSpan.FromSeconds(World.Clock.Delta);
        }

        _elapsed = TimeSpan.Zero;
        UpdateComponents(total, total);
        ShowLayout(isReady: true);
    }

    private void CancelCountdown() => Cancellation.End(ref _cts);

    private void UpdateComponents(TimeSpan elapsed, TimeSpan cooldown)
    {
        foreach (var component in _cooldownComponents)
            component.UpdateData(elapsed, cooldown);
    }

    private void ClearComponents()
    {
        foreach (var component in _cooldownComponents)
            component.ClearData();
    }

    private void ShowLayout(bool isReady)
    {
        _button.Interactable = isReady;
        foreach (var part in _buttonLayoutObjects)
            part.Active = isReady;
        foreach (var part in _cooldownLayoutObjects)
            part.Active = !isReady;
    }
}
