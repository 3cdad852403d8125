/*
 * Settles at construction which permissions this phone needs, then asks on each request only for
 * those still missing. The returned task ends at the first answer, granted or not, so its end must
 * not be taken for consent.
 */
namespace Vortane.Infrastructure.Voice.Cloud;

/// <summary>Asks for the microphone, and on newer phones for wireless headsets too.</summary>
public sealed class AndroidPermissionsRequester : IPermissionsRequester
{
    private const int Android12SDKLevel = 31;
    private const string BluetoothPermission = "android.permission.BLUETOOTH_CONNECT";

    private readonly IDevice _device;
    private readonly List<string> _requiredPermissions = ["android.permission.RECORD_AUDIO"];

    public AndroidPermissionsRequester(IDevice device)
    {
        _device = device;
        // SDK 30 needs only the microphone here; 31 and above add the headset permission.
        if (AndroidHelper.SdkVersion >= Android12SDKLevel)
            _requiredPermissions.Add(BluetoothPermission);
    }

    public Task RequestIfNeededAsync()
    {
        var missing = _requiredPermissions.FindAll(permission => !_device.HasPermission(permission));
        if (missing.Count == 0)
            return Task.CompletedTask;
        var answered = new TaskCompletionSource();
        // TrySetResult puts up with further calls of the callback, where SetResult would throw.
        _device.RequestPermissions(missing, (_, _) => answered.TrySetResult());
        return answered.Task;
    }
}
