namespace Vortane.Core.UI;

/// <summary>Shows its badge while something waits for the player.</summary>
public abstract class UIConditionalNotifierController : UINotifierTickableController
{
    protected abstract bool HasNews { get; }

    protected override void Tick()
    {
        if (HasNews)
            NotifierView.Show();
        else
            NotifierView.Hide();
    }
}
