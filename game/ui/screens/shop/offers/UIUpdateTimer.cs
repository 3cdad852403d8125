/*
 * Writes the time left until a given moment into a text, once a second while the component is
 * enabled. SetTime changes the moment and updates the text at once, without waiting for the next
 * round.
 */
using System.Globalization;

namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Counts down to the next offers.</summary>
public sealed class UIUpdateTimer : SceneComponent
{
    [Authored] private LocalText _localize = null!;

    /// <summary>Used when less than a day remains.</summary>
    [Authored] private Term _dailyTerm;

    [Authored] private Term _weeklyTerm;

    private ITimeService _timeService = null!;
    private DateTime _time;
    private Routine? _updateRoutine;

    [Inject]
    public void Constructor(ITimeService timeService) => _timeService = timeService;

    public void SetTime(DateTime time)
    {
        _time = time;
        UpdateText();
    }

    protected override void WhenEnabled() => _updateRoutine = this.Run(UpdateRoutine);

    /// <summary>
    /// The loop has no end of its own, so it must be stopped here.
    /// </summary>
    protected override void WhenDisabled() => _updateRoutine?.Stop();

    private async Task UpdateRoutine(CancellationToken token)
    {
        while (true)
        {
            UpdateText();
            await Wait.RealSeconds(1, token);
        }
    }

    private void UpdateText()
    {
        var left = _time - _timeService.UtcNow;
        // A moment already past shows as zero, not as negative numbers.
        if (left < TimeSpan.Zero)
            left = TimeSpan.Zero;
        // These are parts, not totals: 26 hours left give 1 day and 2 hours.
        Set("DAYS", left.Days);
        Set("HOURS", left.Hours);
        Set("MINUTES", left.Minutes);
        Set("SECONDS", left.Seconds);
        var term = left.Days == 0 ? _dailyTerm : _weeklyTerm;
        // The values were set without a refresh, so an unchanged term needs one here.
        if (_localize.Term.Name != term.Name)
            _localize.Term = term;
        else
            _localize.Refresh();

        void Set(string name, int value) => _localize.Set(name, value.ToString(CultureInfo.InvariantCulture), refresh: false);
    }
}
