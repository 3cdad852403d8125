/*
 * Adds the client's part to the server's authenticator, for a host that is also a player. Its
 * answer is handled at once: a success is accepted without loading a mission, and there is no
 * timer and no result event as in ClientAuthenticator. Admitting clients stays with the base
 * class.
 */
namespace Vortane.Core;

/// <summary>Also handles the host's own client, whose scenes are loaded before the host starts.</summary>
public sealed class SelfHostAuthenticator : ServerAuthenticator
{
    protected override void OnStartClient() => World.Network.Client.Handle<AuthResponse>(AuthResponseHandler, beforeAccept: true);

    protected override void OnStopClient() => World.Network.Client.Unhandle<AuthResponse>();

    private void AuthResponseHandler(AuthResponse message)
    {
        switch (message.Result)
        {
            case ClientConnectionResult.DeclinedByPlayersCount:
                World.Log.Error("Client authentication declined by players limit");
                Reject();
                break;
            case ClientConnectionResult.Successful:
                World.Log.Info("Client successfully authenticated");
                Accept();
                break;
            // Every other result is rejected as well, so that no answer leaves the client
            // undecided.
            default:
                World.Log.Error($"The server answered with the unknown result {(int)message.Result}.");
                Reject();
                break;
        }
    }
}
