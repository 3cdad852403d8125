/*
 * Builds the lobby record from the player's profile, selected hero, equipped items and slot
 * levels, and pairs it with a mission; GameConnectingToMatchState uses this for ordinary battles
 * too. The Start and Connect methods only choose a state and its arguments for the buttons of
 * PlayViewBuilder. StartClientAsync and StartHostAsync go through GameConnectingToMatchState,
 * while the other two enter a battle state directly.
 */
using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>Makes the records with which a player joins, and the shortcuts into a battle that developers use.</summary>
public static class MatchConnectionUtils
{
    public static ConnectingToMatchData CreateConnectingToMatchStateData(
        IPlayerIdStorage playerIdStorage, PlayerService playerService, InventoryFacade inventoryFacade, IMissionConfig mission)
    {
        var player = new PlayerDto(playerIdStorage.PlayerId ?? "", playerService.GetNickname().Nickname, playerService.GetSelectedAvatar()?.Id);
        return CreateConnectingToMatchStateData(inventoryFacade, mission, player);
    }

    public static ConnectingToMatchData CreateConnectingToMatchStateData(InventoryFacade inventoryFacade, IMissionConfig missionConfig, PlayerDto player) =>
        new(CreateLobbyData(inventoryFacade, player), missionConfig);

    public static LobbyMemberDto CreateLobbyData(InventoryFacade inventoryFacade, PlayerDto playerDto) => new(playerDto, CreateHeroDto(inventoryFacade));

    public static HeroDto CreateHeroDto(InventoryFacade inventoryFacade)
    {
        // Both checks stop a battle without a usable hero. Within GameConnectingToMatchState the
        // exception leads back to the menu.
        var hero = inventoryFacade.GetSelectedHero() ?? throw new InvalidOperationException("The player has no hero to go into battle with.");
        return new HeroDto(
            hero.Config.Config ?? throw new InvalidOperationException($"{hero.Config} is only announced and can't fight yet."),
            hero.Level,
            [.. inventoryFacade.GetEquippedItems().Select(item => new EquipmentDto(item.Model.Config, item.Model.Rarity, item.Level))],
            [.. inventoryFacade.GetAllSlots().Select(slot => new EquipmentSlotDto(slot.Type, slot.Level))]);
    }

    /// <summary>
    /// A singleplayer mission still runs in this process, since the state looks at the mission's
    /// type too.
    /// </summary>
    public static Task StartClientAsync(IStateMachine stateMachine, IMissionConfig mission) =>
        stateMachine.EnterAsync<GameConnectingToMatchState, StartMatchmakingArgs>(new(mission, ForceSingleplayer: false));

    public static Task StartHostAsync(IStateMachine stateMachine, IMissionConfig missionConfig) =>
        stateMachine.EnterAsync<GameConnectingToMatchState, StartMatchmakingArgs>(new(missionConfig, ForceSingleplayer: true, IsOpen: true));

    public static Task ConnectToServerAsync(
        IStateMachine stateMachine, IPlayerIdStorage playerIdStorage, PlayerService playerService, InventoryFacade inventoryFacade,
        IMissionConfig mission, string address, int? port)
    {
        // Runs before a task exists, so a missing hero throws at the call itself, not through the
        // returned task.
        var data = CreateConnectingToMatchStateData(playerIdStorage, playerService, inventoryFacade, mission);
        return stateMachine.EnterAsync<ClientBattleState, ClientBattleStateArgs>(
            new ClientBattleStateArgs(mission, data.LobbyDto) { ServerAddress = address, ServerPort = port });
    }

    /// <summary>
    /// The default token is never cancelled, so a failed or cancelled start leads to the menu. The
    /// server gets an empty list of players.
    /// </summary>
    public static Task StartServerAsync(IStateMachine stateMachine, IMissionConfig mission) =>
        stateMachine.OrMenuAsync(() => stateMachine.EnterAsync<ServerBattleState, ServerStartupArgs>(new ServerStartupArgs(mission)), default);
}
