/*
 * Checks how campaign progress is rebuilt from a record, how passed waves lead from mission to
 * mission, and how their rewards are paid. The first two tests use a bare CampaignService on
 * _model, filled by Start, and the constructor's handlers write its events to _notes. The third
 * runs a TestPlayer twice on one profile, since it also needs balances and saving.
 */
namespace Vortane.Tests;

public sealed class CampaignTests : IDisposable
{
    private readonly World _world = new();
    private readonly CampaignProgressModel _model = new();
    private readonly CampaignService _service;
    private readonly List<string> _notes = [];

    public CampaignTests()
    {
        _service = new CampaignService(_model);
        _service.MissionProgressChanged += mission => _notes.Add($"{mission.Index}: {mission.WavesPassed}");
        // Reads the model while the event is raised. The note "0 done, 1 is open" thus proves that
        // the next mission was already current and available by then.
        _service.MissionCompleted += mission => _notes.Add($"{mission.Index} done, {_model.CurrentMission.Index} is {(_model.CurrentMission.IsAvailable ? "open" : "closed")}");
    }

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData("a new player", 0, 0, "3 waves: 0 0- 0-", 0)]
    [InlineData("in the middle", 1, 2, "3 waves: 3 2 0-", 1)]
    [InlineData("a campaign that has become shorter", 7, 0, "3 waves: 3 3 3", 2)]
    [InlineData("a damaged record", -4, -2, "3 waves: 0 0- 0-", 0)]
    [InlineData("a mission that has become shorter", 1, 9, "3 waves: 3 3 0", 2)]
    [InlineData("a campaign that has become longer", 1, 3, "3 waves: 3 3 0", 2)]
    public void PlaceIsRebuiltFromTheRecord(string why, int mission, int waves, string expected, int current)
    {
        Start(3, mission, waves);
        // One number of passed waves per mission, with "-" behind those not available: "3 2 0-" is
        // one done, one begun, one closed. A record of mission 1 with 9 waves is cut to 3, which
        // completes it, so mission 2 becomes current. Rebuilding must leave the model clean.
        var found = $"3 waves: {string.Join(' ', _model.Missions.Select(progress => $"{progress.WavesPassed}{(progress.IsAvailable ? "" : "-")}"))}";
        Assert.True((expected, current, false) == (found, _model.CurrentMission.Index, _model.IsDirty), $"{why}: {found}");
    }

    [Theory]
    [InlineData("0", "", false)]
    [InlineData("2 1", "0: 2", true)]
    [InlineData("3", "0: 3, 0 done, 1 is open", true)]
    [InlineData("3 9", "0: 3, 0 done, 1 is open, 1: 3, 1 done, 1 is open", true)]
    [InlineData("3 3 1", "0: 3, 0 done, 1 is open, 1: 3, 1 done, 1 is open, 1 done, 1 is open", true)]
    public void PassedWavesLeadOn(string updates, string heard, bool isDirty)
    {
        using var entered = _world.Enter();
        Start(2, 0, 0);
        // With "2 1" the lower second result changes nothing. With "3 9" the first update
        // completes mission 0 and the 9 counts as 3 in mission 1, which stays current as the last.
        // A further 1 there raises no progress note, but the completion is announced again.
        foreach (var waves in updates.Split(' '))
            _service.UpdateProgress(int.Parse(waves));
        Assert.Equal((heard, isDirty), (string.Join(", ", _notes), _model.IsDirty));
        Assert.Throws<ArgumentOutOfRangeException>(() => _service.UpdateProgress(-1));
    }

    [Fact]
    public void EachPassedWaveGivesItsRewardsOnce()
    {
        var profile = ProfileFile.InMemory();
        // The expected balance: the 250 of a new player, raised below by what the reward really
        // granted.
        var coins = 250;
        using (var player = new TestPlayer(profile))
        {
            var rewards = player.Get<CampaignRewardsService>();
            player.Run(() =>
            {
                Assert.Contains("not available", Assert.Throws<InvalidOperationException>(() => rewards.CollectRewards(0, 0)).Message);
                // One passed wave opens index 0 only, so index 1 is still refused further down.
                player.Get<CampaignService>().UpdateProgress(1);
                var granted = rewards.CollectRewards(0, 0);
                Assert.Contains(granted, reward => reward.Entity.Id == "hard-hat");
                coins += granted.Single(reward => reward.Entity.Id == "SOFT_CURRENCY").Quantity;
                Assert.Contains("already collected", Assert.Throws<InvalidOperationException>(() => rewards.CollectRewards(0, 0)).Message);
                Assert.Contains("not available", Assert.Throws<InvalidOperationException>(() => rewards.CollectRewards(0, 1)).Message);
                Assert.Contains("not exists or has no rewards", Assert.Throws<InvalidOperationException>(() => rewards.CollectRewards(99, 0)).Message);
            });
            Assert.Equal(coins, player.Balance("SOFT_CURRENCY"));
        }

        using (var player = new TestPlayer(profile))
        {
            Assert.Equal((1, coins), (player.Get<CampaignService>().GetProgress().CurrentMission.WavesPassed, player.Balance("SOFT_CURRENCY")));
            // The second player has only the profile to go by, so the collected mark must have
            // been saved along with the coins.
            player.Run(() => Assert.Throws<InvalidOperationException>(() => player.Get<CampaignRewardsService>().CollectRewards(0, 0)));
        }
    }

    private void Start(int missions, int mission, int waves)
    {
        // All missions share this mode of three waves, which is where the 3 in the expected texts
        // comes from.
        var mode = new SurvivalModeConfig { Waves = [new(), new(), new()] };
        var sequence = new CampaignSequenceConfig { Missions = [.. Enumerable.Range(0, missions).Select(i => new MissionConfig { Id = $"{i}", BattleMode = mode })] };
        _model.Init(sequence, new CampaignProgressEntity { MissionIndex = mission, WavesPassed = waves });
    }
}
