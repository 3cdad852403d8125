namespace Vortane.Meta.Features.Common.Service;

/// <summary>Writes a model as a whole whenever it has changed.</summary>
/// <param name="saveAsync">Takes the model as it is at the call and writes it.</param>
public abstract class ModelSyncService(IChangeable model, Func<Task> saveAsync) : DataSyncService
{
    protected internal override bool HasChanges => model.IsDirty;

    protected override async Task SyncAsync()
    {
        if (!model.IsDirty)
            return;
        // Reset before the writing: a change that is made meanwhile belongs to the next pass.
        model.IsDirty = false;
        try
        {
            await saveAsync();
        }
        catch
        {
            model.IsDirty = true;
            throw;
        }
    }
}
