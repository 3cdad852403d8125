namespace Vortane.Core;

/// <summary>
/// The base of the three states in which a battle runs. Each entry has a container and a network controller of its own.
/// An entry may be left at any moment: its waits end with <see cref="Left"/>, and the exit removes everything that
/// exists by then, step by step, even if a step fails.
/// </summary>
public abstract class BattleState(BattleComponentRoster battleComponentRoster, World world)
{
    private readonly CancellationTokenSource _left = new();
    private readonly TaskCompletionSource _isTakenDown = new();

    protected World World { get; } = world;

    protected BattleComponentRoster BattleComponentRoster { get; } = battleComponentRoster;

    /// <summary>Null until <see cref="NetworkEnter"/>.</summary>
    protected NetworkController? NetworkController { get; private set; }

    public Container BattleContainer { get; } = world.Container.CreateChild();

    /// <summary>Cancelled when the state is left.</summary>
    protected CancellationToken Left => _left.Token;

    /// <summary>Creates the network controller; it survives the loading of the mission's scenes.</summary>
    protected NetworkController NetworkEnter()
    {
        var controller = World.Copy(BattleComponentRoster.NetworkControllerTemplate);
        World.Scenes.KeepThroughLoads(controller);
        return NetworkController = controller.Get<NetworkController>()
            ?? throw new InvalidOperationException($"The template {controller.Name} has no {nameof(Core.NetworkController)}.");
    }

    protected void NetworkExit() => NetworkController.OrNull()?.SceneObject.Destroy();

    /// <summary>Fills the battle's container: the mission, then the bindings of the installers in the battle's scene.</summary>
    protected void InstallBindings(IMissionConfig missionConfig)
    {
        var parent = new SceneObject(World, "BattleContainer");
        BattleContainer.Bind<DefaultParent>().ToInstance(new DefaultParent(parent.Transform));
        BattleContainer.Bind<IMissionConfig>().ToInstance(missionConfig);
        BattleContainer.Bind<IMissionScoresConfig>().ToInstance(missionConfig.ScoresConfig);
        // The inactive one in the scene: others belong to the program or to a copied template.
        var roots = World.Scenes.All<CompositionRoot>(inactive: true).FindAll(root => root.SceneObject.Scene is { IsAsleep: true });
        if (roots is not [var root])
            throw new InvalidOperationException($"The scenes of the mission {missionConfig.Id} need exactly one {nameof(CompositionRoot)} in all, but have {roots.Count}.");
        root.Install(BattleContainer);
        World.Device.KeepSmooth = true;
    }

    /// <summary>
    /// Runs all steps of an exit; a failing one is logged and the next one runs. Further calls meanwhile wait for the
    /// same exit.
    /// </summary>
    protected async Task LeaveAsync(params Func<Task>[] steps)
    {
        if (_left.IsCancellationRequested)
        {
            await _isTakenDown.Task;
            return;
        }

        _left.Cancel();
        foreach (var step in steps)
        {
            try
            {
                await step();
            }
            catch (Exception failure)
            {
                World.Log.Exception(failure, GetType().Name);
            }
        }

        World.Device.KeepSmooth = false;
        _isTakenDown.SetResult();
    }

    protected static Func<Task> Step(Action action) => () =>
    {
        action();
        return Task.CompletedTask;
    };
}
