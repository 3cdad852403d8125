namespace Vortane.Meta.Features.Gacha;

/// <summary>
/// Sells draws. Each reward can be drawn once in a round, except for extra rare ones, which can be drawn repeatedly.
/// When no others are left, the next roster begins; after the last one, the first again.
/// </summary>
public sealed class GachaService(
    GachaStorage storage,
    CurrencyService currencyService,
    RewardCollectorService rewardCollectorService,
    IRandom random,
    CurrencyPlacements currencyPlacements,
    ILogger<GachaService> logger)
{
    public event Action<GachaRewardReceivedEventArgs>? RewardReceived;

    /// <summary>In the order in which they are shown.</summary>
    public IReadOnlyList<GachaConfig> Configs { get; private set; } = [];

    public void Init(IReadOnlyList<GachaConfig> configs, IEnumerable<GachaEntity> entities)
    {
        Configs = configs;
        InitModels(entities);
    }

    public IEnumerable<IGachaModel> GetAll() => storage;

    public bool IsRewardCollected(string gachaId, int rewardIndex) => storage.TryGet(gachaId, out var model) && model.CollectedRewards.ContainsKey(rewardIndex);

    public int GetRewardRosterIndex(string gachaId) => storage.TryGet(gachaId, out var model) ? model.RewardRosterIndex : 0;

    /// <summary>Pays, draws and grants.</summary>
    /// <returns>The entry in the list of rewards from before the draw.</returns>
    public GachaRewardModel Roll(string gachaId)
    {
        var gacha = Configs.First(config => config.Id == gachaId);
        if (!currencyService.HasEnough(gacha.Price))
        {
            logger.LogError("Not enough currency.");
            throw new InvalidOperationException($"Not enough currency '{gacha.Price.CurrencyId}'");
        }

        if (!storage.TryGet(gachaId, out var model))
            throw new ArgumentException($"Gacha '{gachaId}' not found", "gachaConfig");
        var reward = GetNextReward(model) ?? throw new InvalidOperationException($"Gacha '{gachaId}' has nothing to draw. Each of its rosters needs an entry.");
        currencyPlacements.RegisterPlacement(currencyPlacements.GetPlacement(gacha));
        currencyService.Deduct(gacha.Price);
        logger.LogInfo($"Roll {reward.Reward.Id} reward");
        SetCollectedRewardIndex(gacha, model, reward);
        storage.Update(model);
        Collect(gacha, reward.Reward);
        return reward;
    }

    private void InitModels(IEnumerable<GachaEntity> entities)
    {
        var saved = entities.ToDictionary(entity => entity.Id);
        var models = new OrderedDictionary<string, GachaModel>();
        foreach (var config in Configs)
        {
            var model = new GachaModel(config.Id, config.Price);
            // The roster may have been removed since it was stored.
            if (saved.TryGetValue(config.Id, out var entity) && entity.RewardRosterIndex >= 0 && entity.RewardRosterIndex < config.RewardRosters.Length)
            {
                model.RewardRosterIndex = entity.RewardRosterIndex;
                foreach (var (index, rewardId) in entity.CollectedRewards)
                    model.CollectedRewards[index] = rewardId;
            }

            FillRewards(config, model);
            // The roster may have lost its last open entries.
            if (model.Rewards.All(reward => model.CollectedRewards.ContainsKey(reward.Index)))
                BeginNextRound(config, model);
            models.Add(config.Id, model);
        }

        storage.Init(models);
    }

    private GachaRewardModel? GetNextReward(GachaModel model)
    {
        var left = model.Rewards.Where(reward => !model.CollectedRewards.ContainsKey(reward.Index)).ToArray();
        // Added up in the same order as in the draw: otherwise rounding could put the end behind the last entry.
        var sum = left.Aggregate(0f, (sum, reward) => sum + reward.Weight);
        return random.WeightedList(left, random.Range(0, sum), 0, reward => reward.Weight);
    }

    private static void SetCollectedRewardIndex(GachaConfig gacha, GachaModel model, GachaRewardModel reward)
    {
        if (model.CollectedRewards.ContainsKey(reward.Index))
            throw new InvalidOperationException($"Reward '{reward.Reward.Id}' at index '{reward.Index}' already collected");
        if (reward.Rarity != GachaRarity.ExtraRare)
            model.CollectedRewards.Add(reward.Index, reward.Reward.Id);
        if (model.IsRoundOver)
            BeginNextRound(gacha, model);
    }

    /// <summary>Skips rosters without entries.</summary>
    private static void BeginNextRound(GachaConfig gacha, GachaModel model)
    {
        model.CollectedRewards.Clear();
        for (var i = 0; i < gacha.RewardRosters.Length; i++)
        {
            model.RewardRosterIndex = (model.RewardRosterIndex + 1) % gacha.RewardRosters.Length;
            FillRewards(gacha, model);
            if (model.Rewards.Count > 0)
                return;
        }
    }

    private static void FillRewards(GachaConfig gacha, GachaModel model) =>
        model.Rewards = gacha.RewardRosters.Length == 0 ? [] : [.. gacha.RewardRosters[model.RewardRosterIndex].Weights.Select(weight => new GachaRewardModel(weight))];

    private void Collect(GachaConfig gacha, RewardConfig reward)
    {
        if (reward.Kind == EntityKind.Currency)
            currencyPlacements.RegisterPlacement(currencyPlacements.GetPlacement(gacha));
        rewardCollectorService.Collect(reward);
        RewardReceived.Raise(new GachaRewardReceivedEventArgs(gacha, reward.Id));
    }
}
