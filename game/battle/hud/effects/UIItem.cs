/*
 * Switches its own scene object on with a given picture and off again; a null sprite still
 * activates the slot.
 */
namespace Vortane.Core.UI;

/// <summary>A slot for a picture.</summary>
public sealed class UIItem : SceneComponent
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] private Image _image = null!;

    public void Show(Sprite? sprite)
    {
        _image.Sprite = sprite;
        SceneObject.Active = true;
    }

    public void Hide() => SceneObject.Active = false;
}
