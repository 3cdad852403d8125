/*
 * Lets a caller allow or forbid interaction without knowing the concrete control.
 */
namespace Vortane.Core.UI;

public interface IInteractable
{
    void SetInteractable(bool interactable);
}
