/*
 * Both entries run ConnectAsync inside OrMenuAsync, which turns a failure into a return to the
 * menu. ConnectAsync shows the loading screen, gathers the player's records and then takes one of
 * two ways: SelfHostBattleState in this process, or a matchmaking ticket that ends in
 * ClientBattleState. A ticket without a match falls back to the first way. Leaving the state
 * cancels _left, which is checked after the long waits so that a late result starts nothing.
 */
using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>
/// The state between the menu and a battle: creates the player's records and starts a battle in this process, or finds
/// one online. If a battle fails to start, it leads back to the menu.
/// </summary>
public sealed class GameConnectingToMatchState(
    IStateMachine stateMachine,
    IMatchmakingService matchmakingService,
    IUIService uiService,
    IPlayerIdStorage playerIdStorage,
    PlayerService playerService,
    InventoryFacade inventoryFacade,
    CampaignService campaignService) : IState, IState<StartMatchmakingArgs>
{
    private const string SearchForPlayersTerm = "Common/Loading/SearchForPlayers";
    private const string ConnectingToServersTerm = "Common/Loading/ConnectingToServers";
    private const int PollIntervalMilliseconds = 1500;

    private readonly ILogger _logger = LoggerFactory.CreateLogger<GameConnectingToMatchState>();
    /// <summary>
    /// Cancelled on exit and never renewed: one instance serves one visit.
    /// </summary>
    private readonly CancellationTokenSource _left = new();
    /// <summary>
    /// Set by ConnectAsync before the first SetUIText, which relies on it.
    /// </summary>
    private UILoadingScreen _loadingScreen = null!;

    /// <summary>
    /// Without arguments the campaign's current mission is played in this process, closed to other
    /// machines because IsOpen stays false.
    /// </summary>
    public Task EnterAsync() => stateMachine.OrMenuAsync(
        () => ConnectAsync(new StartMatchmakingArgs(campaignService.GetProgress().CurrentMission.Config, ForceSingleplayer: true)), _left.Token);

    public Task EnterAsync(StartMatchmakingArgs args) => stateMachine.OrMenuAsync(() => ConnectAsync(args), _left.Token);

    public Task ExitAsync()
    {
        _left.Cancel();
        return Task.CompletedTask;
    }

    private async Task ConnectAsync(StartMatchmakingArgs args)
    {
        _loadingScreen = await uiService.ShowAsync<UILoadingScreen>();
        // The state may have been left while the screen was opening; going on would hide the
        // screens of whatever follows.
        _left.Token.ThrowIfCancellationRequested();
        uiService.HideAllExcept<UILoadingScreen>();
        SetUIText(SearchForPlayersTerm);
        var data = MatchConnectionUtils.CreateConnectingToMatchStateData(playerIdStorage, playerService, inventoryFacade, args.Mission);
        // A singleplayer mission stays in this process even if ForceSingleplayer is false;
        // ForceSingleplayer brings the other missions here too.
        if (args.Mission.Type == MissionType.Singleplayer || args.ForceSingleplayer)
            await ConnectToSelfHostBattleAsync(data, args.IsOpen);
        else
            await ConnectToMatchmakingBattleAsync(data, args.IsOpen);
    }

    private Task ConnectToSelfHostBattleAsync(ConnectingToMatchData data, bool isOpen)
    {
        var args = CreateSelfHostConnectionArgs(data, isOpen);
        SetUIText(ConnectingToServersTerm);
        return stateMachine.EnterAsync<SelfHostBattleState, SelfHostArgs>(args);
    }

    private async Task ConnectToMatchmakingBattleAsync(ConnectingToMatchData data, bool isOpen)
    {
        var (status, assignment) = await FindMatchAsync(data.MissionConfig, data.LobbyDto);
        // The search is not given the token, so its result can arrive after the state was left and
        // must not start a battle then.
        _left.Token.ThrowIfCancellationRequested();
        if (status != TicketStatus.Found || assignment is null)
        {
            _logger.LogInfo("Matchmaking failed. Creating self host battle.");
            await ConnectToSelfHostBattleAsync(data, isOpen);
            return;
        }

        SetUIText(ConnectingToServersTerm);
        await stateMachine.EnterAsync<ClientBattleState, ClientBattleStateArgs>(CreateMatchmakingBattleStateArgsArgs(data, assignment));
    }

    private async Task<(TicketStatus Status, MatchAssignment? Assignment)> FindMatchAsync(IMissionConfig missionConfig, LobbyMemberDto member)
    {
        var slotLevels = inventoryFacade.GetAllSlots().ToDictionary(slot => slot.Type, slot => slot.Level);
        var equipments = member.Hero.Equipments;
        // Null if no range weapon is equipped. Only the first one is sent as the weapon, and the
        // list of others leaves out every range weapon.
        var rangeWeapon = equipments.Where(IsRangeWeapon).Select(equipment => (EquipmentDto?)equipment).FirstOrDefault();
        EquipmentDto[] others = [.. equipments.Where(equipment => !IsRangeWeapon(equipment))];
        var options = new TicketOptions(missionConfig, member.Hero.Config, member.Hero.Level, rangeWeapon, others, slotLevels);
        var ticket = await matchmakingService.CreateTicketAsync(options);
        var data = await matchmakingService.GetTickedDataWithResultingStatusAsync(ticket, PollIntervalMilliseconds);
        return (data.Status, data.Assignment);

        static bool IsRangeWeapon(EquipmentDto equipment) => equipment.Config is RangeWeaponConfig;
    }

    /// <summary>
    /// Client and server get the same mission, and the server's list of players holds just this
    /// player's id.
    /// </summary>
    private static SelfHostArgs CreateSelfHostConnectionArgs(ConnectingToMatchData data, bool isOpen) => new()
    {
        IsOpen = isOpen,
        ClientArgs = new ClientBattleStateArgs(data.MissionConfig, data.LobbyDto),
        ServerArgs = new ServerStartupArgs(data.MissionConfig, [new MatchPlayer(data.LobbyDto.Player.Id)]),
    };

    private static ClientBattleStateArgs CreateMatchmakingBattleStateArgsArgs(ConnectingToMatchData data, MatchAssignment assignment) =>
        new(data.MissionConfig, data.LobbyDto)
        {
            MatchId = assignment.MatchId,
            ServerAddress = assignment.ServerIp,
            ServerPort = assignment.ServerPort,
        };

    private void SetUIText(string term) => _loadingScreen.SetMainTextTerm(term);
}
