using System.Globalization;
using System.Net;
using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>
/// The page on which a developer starts a battle: in this process, through matchmaking, on a given server, or as a
/// dedicated server.
/// </summary>
public sealed class PlayViewBuilder : ConsolePage
{
    private readonly IStateMachine _stateMachine;
    private readonly IPlayerIdStorage _playerIdStorage;
    private readonly PlayerService _playerService;
    private readonly InventoryFacade _inventoryFacade;
    private readonly IMissionConfig[] _missions;
    private readonly ConsoleTextInput _serverInput;
    private readonly ConsoleDropDown _mapDropdown;

    public PlayViewBuilder(
        IStateMachine stateMachine, IPlayerIdStorage playerIdStorage, PlayerService playerService, InventoryFacade inventoryFacade, Func<IMissionConfig[]> missionsProvider)
        : base("Play")
    {
        _stateMachine = stateMachine;
        _playerIdStorage = playerIdStorage;
        _playerService = playerService;
        _inventoryFacade = inventoryFacade;
        _missions = missionsProvider();
        _serverInput = TextInput("Server", "localhost");
        _mapDropdown = DropDown("Map", [.. _missions.Select(mission => mission.Id)]);
        Button("Start Host", () => Leave(MatchConnectionUtils.StartHostAsync(_stateMachine, GetSelectedMission())));
        Button("Start Client", () => Leave(MatchConnectionUtils.StartClientAsync(_stateMachine, GetSelectedMission())));
        Button("Connect to Server", ConnectToServer);
        Button("Start Server", () => Leave(MatchConnectionUtils.StartServerAsync(_stateMachine, GetSelectedMission())));
    }

    public IMissionConfig GetSelectedMission() => _mapDropdown.Value >= 0
        ? _missions[_mapDropdown.Value]
        : throw new InvalidOperationException("There is no mission to play: the configuration lists none.");

    /// <summary>
    /// Reads "host" or "host:port". An invalid port becomes null; whether the values are right shows when connecting.
    /// </summary>
    /// <returns>False when the text is blank.</returns>
    public static bool TryParseServerUri(string text, out (string Host, int? Port) uri)
    {
        uri = ("", null);
        if (string.IsNullOrWhiteSpace(text))
            return false;
        // The colons of an IPv6 address separate no port. It stands in brackets if a port follows.
        var end = text.Contains(']') ? text.IndexOf(']') + 1 : IPAddress.TryParse(text, out _) ? text.Length : 0;
        var parts = text[end..].Split(':');
        int? port = parts.Length > 1 && int.TryParse(parts[1], NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : null;
        uri = (text[..end] + parts[0], port);
        return true;
    }

    private void ConnectToServer()
    {
        if (TryParseServerUri(_serverInput.Value, out var server))
            Leave(MatchConnectionUtils.ConnectToServerAsync(_stateMachine, _playerIdStorage, _playerService, _inventoryFacade, GetSelectedMission(), server.Host, server.Port));
    }

    /// <summary>From here the battle's states take over, including the handling of failures.</summary>
    private void Leave(Task start)
    {
        start.Forget();
        Console.Close();
    }
}
