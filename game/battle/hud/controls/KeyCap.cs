namespace Vortane.Core.UI;

/// <summary>Lights up while its key is held.</summary>
public sealed class KeyCap : SceneComponent
{
    [Authored] private string _key = "";
    [Authored, Fill(From.Own)] private Image _cap = null!;

    private InputControl? _control;

    protected override void WhenCreated() => _control = World.Input.Find(_key);

    protected override void Frame() => _cap.ColorRole = _control is { Value.X: > 0 } ? "accent" : "white";
}
