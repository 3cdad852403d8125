/*
 * Runs the client's side of joining. OnStartClient starts a timer and listens for the server's
 * answer; the answer stops the timer, and a success goes on to JoinAsync, which calls Accept only
 * after the mission is loaded. The paths share _hasResult: RaiseResult sets it once, and JoinAsync
 * reads it after loading to see whether joining has ended meanwhile. Init has to be called before
 * an answer can arrive, because JoinAsync needs the loading function.
 */
namespace Vortane.Core;

/// <summary>
/// Waits for the server's answer, loads the mission that it names and then accepts. Every failure on the way leads to
/// exactly one result.
/// </summary>
public sealed class ClientAuthenticator : Authenticator
{
    private const float TimeoutSeconds = 20;

    private Func<string, Task> _levelLoadingTask = null!;
    /// <summary>
    /// Set by the first success, so that a repeated one doesn't load the mission a second time.
    /// </summary>
    private bool _isWelcome;
    private bool _hasResult;

    public event Action<ClientConnectionResult>? OnResult;

    /// <summary>The server has admitted this client, but then refused it a unit.</summary>
    public bool IsRefused { get; private set; }

    /// <param name="levelLoadingTask">Loads a mission by its identifier.</param>
    public void Init(Func<string, Task> levelLoadingTask) => _levelLoadingTask = levelLoadingTask;

    protected override void OnStartClient()
    {
        // The answer arrives before this client has accepted, so the handler must be allowed to
        // run that early.
        World.Network.Client.Handle<AuthResponse>(message => AuthResponseHandler(message).Forget(), beforeAccept: true);
        this.Run(TimeoutConnection);
    }

    protected override void OnStopClient()
    {
        SceneObject.StopRoutines();
        World.Network.Client.Unhandle<AuthResponse>();
        // After an earlier result this changes nothing, so leaving a battle that was joined
        // reports no failure. Otherwise the connection has ended before joining was complete: a
        // different version has its own result, and everything else counts as a timeout.
        RaiseResult(Get<NetworkController>() is { Error: DisconnectReason.OtherVersion } ? ClientConnectionResult.DeclinedByVersion : ClientConnectionResult.DeclinedByClientTimeout);
    }

    private async Task TimeoutConnection(CancellationToken token)
    {
        await Wait.RealSeconds(TimeoutSeconds, token);
        // Disconnecting may already raise a result through OnStopClient; then the one below is
        // dropped.
        World.Network.Client.Disconnect();
        World.Log.Error($"{nameof(TimeoutConnection)} Disconnect by timer {TimeoutSeconds}s");
        RaiseResult(ClientConnectionResult.DeclinedByClientTimeout);
    }

    private async Task AuthResponseHandler(AuthResponse message)
    {
        World.Log.Info("AuthResponseHandler result:");
        // The time limit covers only the wait for the answer. Left running, it would disconnect a
        // client whose mission takes longer to load.
        SceneObject.StopRoutines();
        switch (message.Result)
        {
            case ClientConnectionResult.Successful when _isWelcome:
                World.Log.Warning("The server says again that this client may join; it is ignored.");
                break;
            case ClientConnectionResult.Successful:
                _isWelcome = true;
                World.Log.Info(message.Result.ToString());
                await JoinAsync(message.MissionId);
                break;
            case ClientConnectionResult.DeclinedByPlayersCount:
                World.Log.Error(message.Result.ToString());
                Decline(message.Result);
                break;
            case ClientConnectionResult.DeclinedAsPlaying:
                World.Log.Error(message.Result.ToString());
                // Set before Decline, so that a listener of OnResult can already read it.
                IsRefused = true;
                Decline(message.Result);
                break;
            // Takes numbers outside the enum, and also the results that only the client itself
            // raises, such as DeclinedByVersion.
            default:
                World.Log.Error($"The server answered with the unknown result {(int)message.Result}.");
                Decline(ClientConnectionResult.DeclinedByClientTimeout);
                break;
        }
    }

    private async Task JoinAsync(string missionId)
    {
        try
        {
            await _levelLoadingTask(missionId);
        }
        catch (Exception failure) when (!_hasResult)
        {
            World.Log.Exception(failure, "The mission could not be loaded, so the server is declined.");
            Decline(failure is ContentException ? ClientConnectionResult.DeclinedAsDamaged : ClientConnectionResult.DeclinedByClientTimeout);
            return;
        }

        // It was stopped meanwhile.
        if (_hasResult)
            return;
        // Accepting comes first, so that listeners hear of the success only after it.
        Accept();
        RaiseResult(ClientConnectionResult.Successful);
    }

    private void Decline(ClientConnectionResult result)
    {
        Reject();
        RaiseResult(result);
    }

    /// <summary>
    /// Only the first result is reported: its listener may end the connection at once, which would lead to a second
    /// one.
    /// </summary>
    private void RaiseResult(ClientConnectionResult result)
    {
        if (_hasResult)
            return;
        // Set before the listeners are called, because one that disconnects can lead back here
        // through OnStopClient.
        _hasResult = true;
        OnResult?.Invoke(result);
    }
}
