/*
 * Keeps the injected services until the command runs, then builds one PlayViewBuilder from them
 * and pushes it onto the console. The page itself starts the battles and closes the console.
 */
using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>Opens the page from which a developer starts a battle in any role.</summary>
public sealed class PlayCommand : ConsoleCommand
{
    private IStateMachine _stateMachine = null!;
    private IPlayerIdStorage _playerIdStorage = null!;
    private PlayerService _playerService = null!;
    private InventoryFacade _inventoryFacade = null!;
    private Container _container = null!;
    /// <summary>
    /// Built on the first run and reused, so the page's list of missions stays as it was then.
    /// </summary>
    private PlayViewBuilder? _viewBuilder;

    public override string Path => "Core/Play";

    [Inject]
    public void Constructor(
        IStateMachine stateMachine, IPlayerIdStorage playerIdStorage, PlayerService playerService, InventoryFacade inventoryFacade, Container container)
    {
        _stateMachine = stateMachine;
        _playerIdStorage = playerIdStorage;
        _playerService = playerService;
        _inventoryFacade = inventoryFacade;
        _container = container;
    }

    public override void Execute()
    {
        // The missions are resolved only here, when the page's constructor calls the function, not
        // at injection.
        _viewBuilder ??= new PlayViewBuilder(
            _stateMachine, _playerIdStorage, _playerService, _inventoryFacade, () => [.. _container.Resolve<IConfigCollection<IMissionConfig>>()]);
        KeepOpen = true;
        Console.Push(_viewBuilder);
    }
}
