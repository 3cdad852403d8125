/*
 * Wins missions through the campaign service and then watches the progress window over the main
 * screen. Most checks wait until CollectAll can be pressed, which is the sign that the list has
 * stopped moving. Scroll distance and coin balance then tell whether the list ended in the right
 * place and whether rewards were paid once.
 */
namespace Vortane.Tests;

/// <summary>The list of all missions: which animations it plays, where it stops scrolling, and which rewards can be taken.</summary>
public sealed class CampaignProgressTests : IDisposable
{
    private readonly TestGame _game = TestGame.InMenu();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Works only while the main screen is open; on another screen the cast fails.
    /// </summary>
    private UICampaignProgressModal Modal => ((UIMainScreen)_game.Screen!).CampaignProgressModal;

    /// <summary>How far the list has been scrolled.</summary>
    private float Moved => -Modal.GetBelow<ScrollView>()!.Content.AnchoredPosition.X;

    private UIButton CollectAll => Modal.GetBelow<UIButton>()!;

    [Fact]
    public void ProgressIsPlayedOnceAndEndsWhereRewardsWait()
    {
        Win(missions: 2);
        _game.Run(Modal.Show);
        _game.RunTicks(60);
        // After 60 ticks the animation is still under way, and until it ends nothing can be
        // collected.
        Assert.False(CollectAll.IsInteractable);
        _game.RunUntil(() => Moved > 2000, "the list follows to the second mission");
        _game.RunUntil(() => CollectAll.IsInteractable);
        // It went past 2000 to the second mission and has come back to the start, where the first
        // rewards wait.
        Assert.Equal(0, Moved);

        _game.Run(Modal.Hide);
        _game.Run(Modal.Show);
        // No mission has been won since the last showing, so there is nothing to play and the
        // button works at once.
        Assert.True(CollectAll.IsInteractable);

        _game.Run(Modal.Hide);
        Win(missions: 1);
        _game.Run(Modal.Show);
        _game.RunTicks(10);
        // If it is closed in the middle, everything looks as if the animation had ended.
        _game.Run(Modal.Hide);
        _game.Run(Modal.Show);
        Assert.True(CollectAll.IsInteractable);
    }

    [Fact]
    public void LooksForWhatIsWanted()
    {
        Modal.FocusedRewardOnShow = "gesa-fragments";
        Win(missions: 1);
        _game.Run(Modal.Show);
        _game.RunUntil(() => CollectAll.IsInteractable);
        // Without a requested mission it stops at the first one.
        Assert.True(Moved > 1000, $"{Moved}");
        // The wish holds for one showing only and is cleared by it.
        Assert.Null(Modal.FocusedRewardOnShow);
    }

    [Fact]
    public void TakesEverythingThatWaitsAndNothingTwice()
    {
        var coins = Coins;
        // One coin amount for each wave of the first mission. Single throws if a wave has no coins
        // or has them twice.
        var rewards = GameContent.All.LoadNow<CampaignMissionRewardsConfig>("configs/campaign/rewards/rust-harbour").Rewards
            .Select(wave => wave.Rewards.Single(reward => reward.Entity.Id == "SOFT_CURRENCY").Quantity).ToArray();
        Win(missions: 1);
        _game.Run(Modal.Show);
        _game.RunUntil(() => CollectAll.IsInteractable);
        _game.Press("Collect");
        _game.RunTicks(1);
        // This button takes the first wave alone.
        Assert.Equal(coins + rewards[0], Coins);
        CloseRewards();
        _game.Press("CollectAll");
        // The total is the plain sum, so the wave taken before isn't paid again. With waves of 10,
        // 20 and 30 coins, the balance would rise by 10 first and by 60 altogether.
        Assert.Equal(coins + rewards.Sum(), Coins);
        CloseRewards();
        _game.Press("CollectAll");
        Assert.Equal(coins + rewards.Sum(), Coins);
    }

    private void CloseRewards()
    {
        var rewards = Modal.GetBelow<UIRewardsDisplayModal>()!;
        while (rewards.SceneObject.Active)
        {
            _game.World.Pointers.Tap((UiRect)rewards.Transform);
            _game.RunTicks(1);
        }
    }

    private long Coins => _game.World.Container.Resolve<CurrencyService>().Get("SOFT_CURRENCY").Count;

    private void Win(int missions) => _game.Run(() =>
    {
        var campaign = _game.World.Container.Resolve<CampaignService>();
        // The current mission is read again in each pass, because completing one moves the
        // campaign on to the next.
        for (var i = 0; i < missions; i++)
            campaign.UpdateProgress(campaign.GetProgress().CurrentMission.TotalWaves);
    });
}
