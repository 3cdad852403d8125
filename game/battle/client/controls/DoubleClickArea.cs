namespace Vortane.Core.Systems.Input.UI;

/// <summary>Notices two taps in quick succession. A third one as quick counts again.</summary>
public sealed class DoubleClickArea : Component, IPointerDown
{
    /// <summary>Seconds.</summary>
    [Authored] private float _doubleClickTime = 0.3f;

    private double _lastClickTime = double.MinValue;

    [field: Authored] public SceneEvent DoubleClickEvent { get; private set; } = new();

    void IPointerDown.PointerDown(PointerEvent? pointer)
    {
        var now = World.Clock.Now;
        if (now - _lastClickTime < _doubleClickTime)
            DoubleClickEvent.Invoke();
        else
            _lastClickTime = now;
    }
}
