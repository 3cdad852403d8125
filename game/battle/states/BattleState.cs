namespace Vortane.Core;

/// <summary>
/// The base of the three states in which a battle runs. Each entry has a container and a network controller of its
/// own. An entry may be left at any moment: what it awaits ends with <see cref="Left"/>, and the exit takes down
/// whatever stands by then, step by step, whatever fails.
/// </summary>
public abstract class BattleState(BattleComponentRoster battleComponentRoster, World world)
{
    private readonly CancellationTokenSource _left = new();
    private readonly TaskCompletionSource _isTakenDown = new();

    protected World World { get; } = world;

    protected BattleComponentRoster BattleComponentRoster { get; } = battleComponentRoster;

    /// <summary>None until <see cref="NetworkEnter"/>.</summary>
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

    /// <summary>Fills the battle's container: the mission, then what the installers of the battle's scene bring.</summary>
    protected void InstallBindings(IMissionConfig missionConfig)
    {
        var parent = new SceneObject(World, "BattleContainer");
        BattleContainer.Bind<DefaultParent>().ToInstance(new DefaultParent(parent.Transform));
        BattleContainer.Bind<IMissionConfig>().ToInstance(missionConfig);
        BattleContainer.Bind<IMissionScoresConfig>().ToInstance(missionConfig.ScoresConfig);
        // The one that sleeps with its scene: others belong to the program or to a copied template.
        var roots = World.Scenes.All<CompositionRoot>(inactive: true).FindAll(root => root.SceneObject.Scene is { IsAsleep: true });
        if (roots is not [var root])
            throw new InvalidOperationException($"The scenes of the mission {missionConfig.Id} need exactly one {nameof(CompositionRoot)} in all, but have {roots.Count}.");
        root.Install(BattleContainer);
        World.Device.KeepSmooth = true;
    }

    /// <summary>Runs all steps of an exit; a failing one is logged and the next one runs. Who leaves meanwhile waits for it.</summary>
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
