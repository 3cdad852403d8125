namespace Vortane.Core.Battle.Client.Activity;

public interface IClientActivityHandlerFactory
{
    /// <param name="taskSceneData">Of a task that is initialized.</param>
    IClientActivityHandler Create(ActivityTaskSceneData taskSceneData);
}
