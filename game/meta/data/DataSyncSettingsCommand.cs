namespace Vortane.Meta.Features.Common.Debug;

/// <summary>Opens a page for developers with the settings for writing the player's data.</summary>
public sealed class DataSyncSettingsCommand : ConsoleCommand
{
    private IReadOnlyList<IDataSyncService> _services = [];
    private DataSyncViewBuilder? _page;

    public override string Path => "Meta/Data Sync";

    [Inject]
    public void Constructor(IReadOnlyList<IDataSyncService> services) => _services = services;

    public override void Execute()
    {
        KeepOpen = true;
        Console.Push(_page ??= new DataSyncViewBuilder(_services));
    }
}
