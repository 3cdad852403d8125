/*
 * Each interface method calls the function in its matching property and hands that function's task
 * to the caller, who thereby waits for it. If the property is unset, or the function returns null,
 * the caller gets a completed task and can await it all the same.
 */
namespace Vortane.Core;

/// <summary>Callbacks made of functions; those that are not set do nothing.</summary>
public sealed class StubSceneLoadingCallbacks : ISceneLoadingCallbacks
{
    public Func<ISceneData, Task>? OnLoadingStarting { get; set; }
    public Func<ISceneData, Task>? OnLoadingStarted { get; set; }
    public Func<ISceneData, Task>? OnLoadingCompleted { get; set; }

    public Task OnSceneLoadingStarting(ISceneData data) => OnLoadingStarting?.Invoke(data) ?? Task.CompletedTask;

    public Task OnSceneLoadingStarted(ISceneData data) => OnLoadingStarted?.Invoke(data) ?? Task.CompletedTask;

    public Task OnSceneLoadingCompleted(ISceneData data) => OnLoadingCompleted?.Invoke(data) ?? Task.CompletedTask;
}
