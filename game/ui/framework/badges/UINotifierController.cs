namespace Vortane.Core.UI;

/// <summary>Decides when a badge is shown. When it is switched off, the badge is hidden.</summary>
public abstract class UINotifierController : SceneComponent
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] protected UINotifierView NotifierView = null!;

    protected override void WhenStarted() => NotifierView.Hide();

    protected override void WhenDisabled() => NotifierView.Hide();
}
