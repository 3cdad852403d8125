namespace Vortane.Core.Scripts.UI.RewardedVideoError;

public sealed class UIRewardedVideoErrorPopup : SceneComponent
{
    [Authored] private UIButton _closeButton = null!;

    private Action? _closeCallback;

    /// <summary>Called once, at the next closing.</summary>
    public event Action CloseCallback
    {
        add => _closeCallback += value;
        remove => _closeCallback -= value;
    }

    /// <summary>Of several callbacks only the last one is called.</summary>
    public void Open(Action? closeCallback)
    {
        _closeCallback = closeCallback;
        SceneObject.Active = true;
    }

    public void Close()
    {
        var callback = _closeCallback;
        _closeCallback = null;
        // Deactivated first, because the callback may open it again.
        SceneObject.Active = false;
        callback?.Invoke();
    }

    protected override void WhenCreated() => _closeButton.Clicked.Add(Close);
}
