namespace Vortane.Core.UI;

/// <summary>Animates a button on the screen when its action is triggered by a key, too.</summary>
public sealed class PressOfAction : SceneComponent
{
    /// <summary>The control on the screen that belongs to the action.</summary>
    [Authored] private string _path = "";

    [Authored, Fill(From.Own)] private ButtonScaler _scaler = null!;

    private readonly Subscriptions _subscriptions = new();
    private InputAction? _action;

    [Inject]
    public void ComponentConstruct(CoreInput coreInput) => coreInput.FindBinding(_path, out _action);

    protected override void WhenEnabled()
    {
        if (_action is not { } action)
            return;
        _subscriptions.Add<Action<InputAction>>(_ => ((IPointerDown)_scaler).PointerDown(null), on => action.Started += on, off => action.Started -= off);
        _subscriptions.Add<Action<InputAction>>(_ => Release(), on => action.Performed += on, off => action.Performed -= off);
        _subscriptions.Add<Action<InputAction>>(_ => Release(), on => action.Canceled += on, off => action.Canceled -= off);
    }

    protected override void WhenDisabled() => _subscriptions.Dispose();

    private void Release() => ((IPointerUp)_scaler).PointerUp(null);
}
