/*
 * Shows the offer in Data and turns presses into events that carry the card, so that the page
 * knows which case is meant. UpdateLayout fills the guarantee, the timer and the draw button. The
 * countdown is a routine that ShowFreeTimer starts afresh on new data and whenever the card is
 * enabled again.
 */
using System.Globalization;

namespace Vortane.Core.UI.Screens.Shop;

/// <summary>
/// A case in the shop, with the price of a draw, the time until a free one, and the number of draws until a guaranteed
/// rarity.
/// </summary>
public sealed class UICaseOfferCard : UICard<CaseOfferCardData>
{
    [Authored] private LocalizedTextLayout _rarityGuarantee = null!;
    [Authored] private LocalizedTextLayout _freeTimer = null!;
    [Authored] private UICaseDrawButton _drawButton = null!;
    [Authored] private Button _infoButton = null!;
    [Authored] private LocalText _nameLocalize = null!;
    [Authored("caseType")] private CaseType _type;
    [Authored] private EntityRarityColorMap _rarityGuaranteeColorMap = null!;

    private ITimeService _timeService = null!;
    private Routine? _freeTimerRoutine;

    public event Action<UICaseOfferCard>? DrawClicked;
    public event Action<UICaseOfferCard>? InfoClicked;

    public UICaseDrawButton DrawButton => _drawButton;
    public LocalText NameLocalize => _nameLocalize;
    public CaseType Type => _type;

    [Inject]
    public void Constructor(ITimeService timeService) => _timeService = timeService;

    protected override void WhenStarted()
    {
        _drawButton.Clicked += () => DrawClicked?.Invoke(this);
        _infoButton.Clicked.Add(() => InfoClicked?.Invoke(this));
    }

    /// <summary>A covered shop stops its countdowns.</summary>
    protected override void WhenEnabled()
    {
        // The card may be enabled before it has been given any data.
        if (Data is not null)
            ShowFreeTimer();
    }

    protected override void UpdateLayout()
    {
        _rarityGuarantee.Object.Active = Data.Offer.RarityGuarantee is not null;
        if (Data.Offer.RarityGuarantee is { } guarantee)
        {
            // The text is not refreshed yet, so it is drawn once, when the second parameter is
            // set.
            _rarityGuarantee.Params.Set("RARITY", GetGuaranteedRarityLocalized(guarantee.Rarity), refresh: false);
            _rarityGuarantee.Params.Set("ATTEMPT", guarantee.RemainAttempts.ToString(CultureInfo.InvariantCulture));
        }

        ShowFreeTimer();
        _drawButton.SetOffer(Data.Offer);
    }

    private void ShowFreeTimer()
    {
        // Stopped first, or two countdowns would write to the same label.
        _freeTimerRoutine?.Stop();
        // No timer is shown if the offer has no free draw or if that draw is ready now.
        var isWaiting = Data.Offer.FreeDraw is { IsActive: false };
        _freeTimer.Object.Active = isWaiting;
        if (isWaiting)
            _freeTimerRoutine = this.Run(FreeTimerUpdateRoutine);
    }

    private string GetGuaranteedRarityLocalized(EntityRarity rarity) =>
        World.Texts.Translate(rarity.ToTerm().Name).Colorize(_rarityGuaranteeColorMap.Get(rarity));

    private async Task FreeTimerUpdateRoutine(CancellationToken token)
    {
        // The time left is taken from the clock at each pass instead of being counted down, so
        // late waits do not add up. With 90 seconds left the label says 00:01:30.
        while (Data.Offer.FreeDraw is { } freeDraw && freeDraw.ActivationTime - _timeService.UtcNow is var left && left > TimeSpan.Zero)
        {
            _freeTimer.Params.Set("TIME", left.ToString(@"hh\:mm\:ss", CultureInfo.InvariantCulture));
            await Wait.RealSeconds(1, token);
        }

        // Reached when the time is up or the offer no longer has a free draw.
        _freeTimer.Params.Set("TIME", "00:00:00");
    }

    public sealed class LocalizedTextLayout
    {
        [Authored] public SceneObject Object = null!;
        [Authored] public LocalText Params = null!;
    }
}
