namespace Vortane.Core.UI;

/// <summary>Lights up while its key is held. The label in the content is that of an American keyboard.</summary>
public sealed class KeyCap : SceneComponent
{
    private const string Keyboard = "<Keyboard>/";

    [Authored] private string _key = "";
    [Authored, Fill(From.Own)] private Image _cap = null!;
    [Authored, Fill(From.Own)] private Text _caption = null!;

    private InputControl? _control;

    protected override void WhenCreated()
    {
        _control = World.Input.Find(_key);
        if (_key.StartsWith(Keyboard) && _key.Length == Keyboard.Length + 1 && World.Device.LetterOnKey(_key[^1]) is { } letter)
            _caption.Content = char.ToUpperInvariant(letter).ToString();
    }

    protected override void Frame() => _cap.ColorRole = _control is { Value.X: > 0 } ? "accent" : "white";
}
