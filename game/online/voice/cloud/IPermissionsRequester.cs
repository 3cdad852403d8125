namespace Vortane.Infrastructure.Voice.Cloud;

public interface IPermissionsRequester
{
    /// <summary>Asks the player for what he has not granted yet; ends with his first answer, whatever it is.</summary>
    Task RequestIfNeededAsync();
}
