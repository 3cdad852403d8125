namespace Vortane.Meta.Features.Common.Debug;

/// <summary>
/// The page that shows, for each service that writes the player's data, the interval, a switch, and a button for an
/// immediate pass.
/// </summary>
public sealed class DataSyncViewBuilder : ConsolePage
{
    public DataSyncViewBuilder(IReadOnlyList<IDataSyncService> services) : base("Data Sync")
    {
        foreach (var service in services)
        {
            Category(NameOf(service.GetType()));
            Slider("Sync Interval (s)", 1, 30, service.SyncInterval, seconds => service.SyncInterval = seconds);
            CheckBox("Enabled", service.IsSyncing, isOn =>
            {
                if (isOn)
                    service.StartSync();
                else
                    service.StopSync();
            });
            Button("Force Sync", () => service.ForceSyncAsync().Forget());
        }
    }

    private static string NameOf(Type type) => type.IsGenericType
        ? $"{type.Name[..type.Name.IndexOf('`')]}<{string.Join(", ", type.GetGenericArguments().Select(argument => argument.Name))}>"
        : type.Name;
}
