namespace Vortane.Core;

public sealed class TutorialInitializer(TutorialModel model, TutorialDataProvider dataProvider, TutorialModelSyncService syncService)
{
    public async Task InitializeAsync()
    {
        model.Init(await dataProvider.GetAsync());
        syncService.StartSync();
    }
}
