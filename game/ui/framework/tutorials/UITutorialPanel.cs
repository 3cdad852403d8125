namespace Vortane.Core.UI.Tutorial;

/// <summary>The displays of lessons over the game. The lessons decide which one is shown, and when.</summary>
public sealed class UITutorialPanel : SceneComponent
{
    [Authored] private UITutorialWidget _fadeWidget = null!;
    [Authored] private UIArrowTipTutorialWidget _arrowTipWidget = null!;
    [Authored] private UITutorialWidget _lookWidget = null!;
    [Authored] private UITutorialWidget _dodgeDoubleTapWidget = null!;

    public UITutorialWidget FadeWidget => _fadeWidget;
    public UIArrowTipTutorialWidget ArrowTipWidget => _arrowTipWidget;
    public UITutorialWidget LookWidget => _lookWidget;
    public UITutorialWidget DodgeDoubleTapWidget => _dodgeDoubleTapWidget;

    /// <summary>The lessons that are running. Others wait until these have ended.</summary>
    public TutorialRunner? User { get; set; }

    public void HideAll()
    {
        _fadeWidget.Hide();
        _arrowTipWidget.Hide();
        _lookWidget.Hide();
        _dodgeDoubleTapWidget.Hide();
    }

    protected override void WhenCreated() => HideAll();
}
