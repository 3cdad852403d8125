namespace Vortane.Core.UI.Battle;

/// <summary>Gives the loot of the battle once more, for a look at an advertisement.</summary>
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
        _button.IsWaiting = true;
        try
        {
            isDoubled = (await _adsService.ShowRewardedVideoAsync(AdPlacement)).Success;
        }
        finally
        {
            // Once it has given something, it never takes another press.
            _button.IsWaiting = isDoubled;
        }

        // Who has watched it gets his loot, also when he has left meanwhile.
        if (isDoubled)
        {
            foreach (var item in _lootItems)
                Grant(item);
            RewardDoubled?.Invoke();
        }
        else if (this.Exists())
        {
            _rewardedVideoErrorService.ShowUnavailable(null);
        }
    }

    private void Grant(LootItemData item)
    {
        if (!item.IsValid)
            return;
        try
        {
            if (item.Kind == EntityKind.Currency)
                _currencyPlacements.RegisterPlacement(CurrencyPlacements.MISSION_DOUBLE_RV);
            _rewardCollectorService.Collect(item, item.Count);
            _lootItemCollection.Add(item);
        }
        catch (Exception failure)
        {
            // The rest is his all the same.
            World.Log.Exception(failure, $"Could not double {item.Count} x {item.Id}");
        }
    }
}
