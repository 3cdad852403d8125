/*
 * Counts each change of the game state to BattleState, starting from Initialize, and tells
 * AdsAvailabilityService when there have been enough.
 */
using Corestone.Runtime.FSM;

namespace Vortane.Infrastructure.Services.Ads.SubServices.Tries;

/// <summary>Counts the battles that the player has entered in this run.</summary>
public sealed class AdsTriesCountService(IStateMachineStorage storage)
{
    public int TriesCount { get; private set; }

    public AdsTriesSettings? Settings { get; private set; }

    /// <summary>
    /// False until the settings are there. With a threshold of 3 it is false for the counts 0 to 2
    /// and true from the third battle on.
    /// </summary>
    public bool TriesCountReached => Settings is not null && TriesCount >= Settings.interstitialStartTryIndex;

    public void Initialize(AdsTriesSettings adsTriesSettings)
    {
        Settings = adsTriesSettings;
        storage.CurrentStateChanged += OnCurrentStateChanged;
    }

    public void Dispose() => storage.CurrentStateChanged -= OnCurrentStateChanged;

    private void OnCurrentStateChanged(IExitableState state)
    {
        if (state is BattleState)
            TriesCount++;
    }
}
