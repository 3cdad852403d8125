namespace Vortane.Core;

public sealed class TutorialModelSyncService(TutorialModel model, TutorialDataProvider provider)
    : ModelSyncService(model, () => provider.SetAsync(new TutorialEntity { CompletedStages = [.. model.GetCompletedStages()] }));
