/*
 * Adds a write-only caption to a toggle with a string id.
 */
namespace Vortane.Core.UI.Screens.Main;

public sealed class UILanguageToggle : Toggle<string>
{
    [Authored] private Text _text = null!;

    public string Text
    {
        set => _text.Content = value;
    }
}
