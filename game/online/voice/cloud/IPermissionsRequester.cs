namespace Vortane.Infrastructure.Voice.Cloud;

public interface IPermissionsRequester
{
    /// <summary>Asks the player for permissions that are not granted yet; ends with the first answer, whatever it is.</summary>
    Task RequestIfNeededAsync();
}
