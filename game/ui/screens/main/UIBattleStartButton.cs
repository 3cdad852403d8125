namespace Vortane.Core.UI.Screens.Main;

/// <summary>Starts a battle, or offers energy when the player has too little.</summary>
public sealed class UIBattleStartButton : SceneComponent
{
    [Authored] private Button _playButton = null!;
    [Authored] private UIModalWindow _offerWindow = null!;

    private BattleStartService _battleStartService = null!;

    [Inject]
    public void Construct(BattleStartService battleStartService) => _battleStartService = battleStartService;

    protected override void WhenCreated() => _playButton.Clicked.Add(Play);

    private void Play()
    {
        // A second press while the battle is being prepared must not cost a second time.
        if (_battleStartService.TryStart())
            _playButton.IsWaiting = true;
        else
            _offerWindow.Show();
    }
}
