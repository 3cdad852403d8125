namespace Vortane.Core.Cheating;

/// <summary>
/// Helps developers through a running battle when they press its keys. The server carries it out; a client only
/// requests it, which works only in developer mode.
/// </summary>
public abstract class Cheat : NetComponent
{
    /// <summary>Controls such as "&lt;Keyboard&gt;/f9", all of which have to be pressed in one frame.</summary>
    [Authored] private string[] _keysToCheat = [];

    private ILogger _logger = null!;
    private Preferences _preferences = null!;

    [Inject]
    public void CheatConstructor(Preferences preferences)
    {
        _preferences = preferences;
        _logger = LoggerFactory.CreateLogger(GetType().Name);
        // Players who host their own battle have the same keys.
        if (!preferences.IsDevMode)
            SwitchedOn = false;
    }

    public void ExecuteCheat()
    {
        if (World.Network.ServerActive)
        {
            Run();
            return;
        }

        CmdExecuteCheat();
        _logger.LogInfo("Sent Cmd");
    }

    [Command]
    public void CmdExecuteCheat()
    {
        if (!Relay() && _preferences.IsDevMode)
            Run();
    }

    protected abstract void CheatExecuting();

    protected override void Frame()
    {
        if (ArePressed())
            ExecuteCheat();
    }

    private void Run()
    {
        CheatExecuting();
        _logger.LogInfo("Executed");
    }

    private bool ArePressed()
    {
        foreach (var key in _keysToCheat)
        {
            if (!World.Input.WasPressed(key))
                return false;
        }

        return _keysToCheat.Length > 0;
    }
}
