namespace Vortane.Core;

/// <summary>
/// Gives the commands of the developers' console the services that they ask for. It is on the same object as the
/// console.
/// </summary>
public sealed class LogConsoleContainerAdapter : SceneComponent
{
    private Container _container = null!;

    [Inject]
    public void Constructor(Container container)
    {
        _container = container;
        var console = Get<DevConsole>() ?? throw new InvalidOperationException($"{this} needs a {nameof(DevConsole)} on its object.");
        if (console.CommandsCreated)
            OnCommandsCreated(console.Commands);
        else
            console.Created += OnCommandsCreated;
    }

    /// <summary>
    /// The console is there before the configuration is loaded. A service created that early for a command would never
    /// see the configuration.
    /// </summary>
    protected override void WhenStarted() => this.Run(async token =>
    {
        await Wait.Until(() => _container.Resolve<IConfigRepository>().IsInitialized, token);
        Get<DevConsole>()?.CreateCommands();
    });

    private void OnCommandsCreated(IReadOnlyList<ConsoleCommand> commands)
    {
        foreach (var command in commands)
        {
            try
            {
                _container.Inject(command);
            }
            catch (Exception failure)
            {
                World.Log.Error($"An exception occured while trying to inject into command {command.GetType().Name}");
                World.Log.Exception(failure);
            }
        }
    }
}
