using Corestone.Runtime.FSM;

namespace Vortane.Core.Features.Mode.Survival.Client;

/// <summary>Shows the player how the battle has ended, also when they join after its end, and leads back into the menu.</summary>
public sealed class SurvivalEndOfMatchController(
    SurvivalModeState modeState, PlayerCollectionDecorator players, IStateMachine stateMachine, IUIBattleMediator uiMediator, PlayerService playerService,
    LootItemCollection lootItemCollection) : IDisposable
{
    private readonly CancellationTokenSource _disposed = new();

    /// <summary>The player has fought in this battle, was away at its end and sees the result now.</summary>
    public event Action<BattleModeState, BattleModeResult, TimeSpan>? CameBack;

    public void Initialize()
    {
        modeState.Initialized += OnInitialized;
        modeState.Completed += OnCompleted;
        modeState.Cancelled += OnCancelled;
        if (modeState.IsInitialized)
            OnInitialized(modeState);
    }

    public void Dispose()
    {
        modeState.Initialized -= OnInitialized;
        modeState.Completed -= OnCompleted;
        modeState.Cancelled -= OnCancelled;
        _disposed.Cancel();
    }

    private void OnInitialized(BattleModeState state)
    {
        if (state.Status == BattleModeStatus.Cancelled)
            OnCancelled(state);
        else if (state.Status == BattleModeStatus.Completed)
            ShowPastEndAsync(state).Forget();
    }

    /// <summary>A player who joins after the end sees the loading screen until their hero and the others are there.</summary>
    private async Task ShowPastEndAsync(BattleModeState state)
    {
        await Wait.Until(() => players.Any(player => player is { IsLocalPlayer: true, UnitNetworkState.IsInitialized: true }) && IsTeamComplete(state.World), _disposed.Token);
        ShowResult(state, state.Result, state.CompletionTime, canDoubleLoot: false);
        // Newcomers have no points.
        if (players.Any(player => player is { IsLocalPlayer: true, UnitNetworkState.BattlePoints.Total: > 0 }))
            CameBack?.Invoke(state, state.Result, state.CompletionTime);
    }

    /// <summary>Whether all heroes are there: a client's new units join its collections one by one.</summary>
    private bool IsTeamComplete(World world)
    {
        foreach (var thing in world.Network.Client.Objects)
        {
            if (thing.Get<UnitNetworkState>() is { IsInitialized: true, UnitType: BattleUnitType.Player } && !players.Contains(thing.NetId))
                return false;
        }

        return true;
    }

    private void OnCompleted(BattleModeState state, BattleModeResult result, TimeSpan completionTime) =>
        ShowResult(state, result, completionTime, canDoubleLoot: true);

    private void ShowResult(BattleModeState state, BattleModeResult result, TimeSpan completionTime, bool canDoubleLoot)
    {
        var isWon = result == BattleModeResult.Win;
        uiMediator.EnableFinishedGameplayMode();
        // Otherwise the emotion of a fallen hero would stay for ever, and shine through the result.
        foreach (var player in players)
            player.View.OrNull()?.EmotionMessage.Hide();
        uiMediator.WinPanelMediator.SetScoresTable(
            new WinPanelData(
                players.Select(CreateCard), completionTime - state.StartTime, modeState.Wave.Index + (isWon ? 1 : 0), isWon, [.. lootItemCollection.Items], canDoubleLoot),
            ReturnToMenu);
    }

    private void OnCancelled(BattleModeState state) => ReturnToMenu();

    private WinPlayerCardData CreateCard(UnitNetwork player)
    {
        var state = player.UnitNetworkState;
        var card = WinPlayerCardData.From(state.UnitConfig!.Hero!);
        card.Level = state.HeroLevel;
        card.UserName = state.PlayerName;
        card.IsLocalPlayer = player.IsLocalPlayer;
        card.Avatar = playerService.AvatarConfigs.GetValueOrDefault(state.PlayerAvatarId ?? "");
        return card;
    }

    private void ReturnToMenu() => stateMachine.EnterMenuAsync().Forget();
}
