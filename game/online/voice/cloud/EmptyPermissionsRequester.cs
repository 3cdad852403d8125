namespace Vortane.Infrastructure.Voice.Cloud;

/// <summary>For devices where nothing has to be asked.</summary>
public sealed class EmptyPermissionsRequester : IPermissionsRequester
{
    public Task RequestIfNeededAsync() => Task.CompletedTask;
}
