/*
 * Plays a rewarded video on a click and, if it succeeds, grants each item given to SetLootItems
 * once more. The items go to the reward collector and to the loot collection, and only then is
 * RewardDoubled raised, so that listeners can read the new totals from the collection.
 */
namespace Vortane.Core.UI.Battle;

/// <summary>Gives the loot of the battle a second time for watching an advertisement.</summary>
public sealed class DoubleRewardButton : SceneComponent
{
    private const string AdPlacement = "double_reward";

    [Authored, Fill(From.Own)] private Button _button = null!;

    private LootItemData[] _lootItems = [];
    private IAdsService _adsService = null!;
    private RewardCollectorService _rewardCollectorService = null!;
    private LootItemCollection _lootItemCollection = null!;
    private IRewardedVideoErrorService _rewardedVideoErrorService = null!;
    private CurrencyPlacements _currencyPlacements = null!;

    public event Action? RewardDoubled;

    [Inject]
    public void ComponentConstructor(
        IAdsService adsService, RewardCollectorService rewardCollectorService, LootItemCollection lootItemCollection,
        IRewardedVideoErrorService rewardedVideoErrorService, CurrencyPlacements currencyPlacements)
    {
        _adsService = adsService;
        _rewardCollectorService = rewardCollectorService;
        _lootItemCollection = lootItemCollection;
        _rewardedVideoErrorService = rewardedVideoErrorService;
        _currencyPlacements = currencyPlacements;
    }

    public void SetLootItems(LootItemData[] lootItems) => _lootItems = lootItems;

    protected override void WhenCreated() => _button.Clicked.Add(() => DoubleAsync().Forget());

    private async Task DoubleAsync()
    {
        var isDoubled = false;
        // Blocks further clicks while the video runs, so that one offer can't start two.
        _button.IsWaiting = true;
        try
        {
            // If this throws, isDoubled stays false: the button is released, nothing is granted,
            // and the exception skips the error message below.
            isDoubled = (await _adsService.ShowRewardedVideoAsync(AdPlacement)).Success;
        }
        finally
        {
            // After it has given something, it can't be pressed again.
            _button.IsWaiting = isDoubled;
        }

        // A player who has watched it gets the loot, even after leaving the screen meanwhile.
        if (isDoubled)
        {
            foreach (var item in _lootItems)
                Grant(item);
            // Raised once after the whole loop, even if single items failed.
            RewardDoubled?.Invoke();
        }
        else if (this.Exists())
        {
            _rewardedVideoErrorService.ShowUnavailable(null);
        }
    }

    private void Grant(LootItemData item)
    {
        // Invalid items are skipped without a log entry.
        if (!item.IsValid)
            return;
        try
        {
            // Only currency has its placement registered, and this happens before the amount is
            // collected.
            if (item.Kind == EntityKind.Currency)
                _currencyPlacements.RegisterPlacement(CurrencyPlacements.MISSION_DOUBLE_RV);
            _rewardCollectorService.Collect(item, item.Count);
            // Comes after Collect: an item whose collection throws is not added, and so doesn't
            // appear in the totals.
            _lootItemCollection.Add(item);
        }
        catch (Exception failure)
        {
            // The player still gets the remaining items.
            World.Log.Exception(failure, $"Could not double {item.Count} x {item.Id}");
        }
    }
}
