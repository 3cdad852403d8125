/*
 * Holds the texts of a mission's briefing, which UIMissionBriefingWidget fills in before the
 * player opens the window, and closes on its own button.
 */
namespace Vortane.Core.UI.Screens.Main;

/// <summary>Says what a mission is about.</summary>
public sealed class UIMissionBriefingModal : UIModalWindow
{
    [Authored] private LocalText _title = null!;
    [Authored] private LocalText _description = null!;
    [Authored] private Button _closeButton = null!;

    /// <summary>
    /// Takes a localization term, not finished text, and returns the window so that calls can be
    /// chained.
    /// </summary>
    public UIMissionBriefingModal SetTitle(string term)
    {
        _title.Term = term;
        return this;
    }

    public UIMissionBriefingModal SetDescription(string term)
    {
        _description.Term = term;
        return this;
    }

    protected override void WhenStarted() => _closeButton.Clicked.Add(Hide);
}
