/*
 * Drives async operations by hand and inside a ticking world. A small Download operation with
 * settable Result and Error lets a test choose the moment of completion. The tests that await
 * tasks enter a world first, and its ticks carry the pending tasks to their end.
 */
namespace Vortane.Infrastructure.Tests;

public class AsyncOperationTests
{
    [Fact]
    public void ListenersAreToldOnceAndFindTheResult()
    {
        var operation = new Download();
        var heard = new List<string>();
        operation.Completed += _ => heard.Add($"early {operation.Result} {operation.Error}");
        // Raising the event by hand tells the listeners but leaves the operation open, with Result
        // still null, hence the two spaces in "early  0".
        operation.InvokeCompletedEvent();
        Assert.False(operation.IsCompleted);
        operation.SetCompleted("map", 0);
        operation.IsCompleted = true;
        operation.IsCompleted = false;
        // The operation stays completed despite the false just assigned, so this listener is
        // called on subscribing and is not kept: the call below reaches only the early one.
        operation.Completed += _ => heard.Add("late");
        operation.InvokeCompletedEvent();
        Assert.Equal(["early  0", "early map 0", "late", "early map 0"], heard);
    }

    [Fact]
    public async Task OperationIsPolledOnceAFrame()
    {
        using var world = new World();
        using var entered = world.Enter();
        var operation = new Download();
        var task = operation.ToTask();
        world.Tick(0.1f);
        Assert.False(task.IsCompleted);
        operation.SetCompleted("map", 0);
        world.Tick(0.1f);
        Assert.True(task.IsCompleted);
        Assert.Equal("map", await task);
        Assert.True(new CompletedAsyncOperation().ToTask().IsCompleted);
        Assert.Equal(3, await new CompletedOperationWithResult<int, string>(3, "ignored").ToTask());
    }

    [Fact]
    public async Task SceneObjectIsFoundAfterTheDelay()
    {
        using var world = new World();
        using var entered = world.Enter();
        var search = ObjectAsyncExtensions.FindSceneObjectAsync<Marker>(TimeSpan.FromSeconds(1));
        var marker = new SceneObject(world, "marker").Add<Marker>();
        // 21 ticks of 0.1 s make 2.1 s, well over the delay of 1 s. The marker was added after the
        // search began, so only a later look can find it.
        for (var i = 0; i < 21; i++)
            world.Tick(0.1f);
        Assert.True(search.IsCompleted);
        Assert.Same(marker, await search);
        Assert.True(ObjectAsyncExtensions.FindSceneObjectAsync<Marker>(TimeSpan.FromSeconds(1)).IsCompleted);
    }

    private sealed class Download : AsyncOperationWithResult<string?, int>
    {
        public override int Error { get; set; }

        public override string? Result { get; set; }

        public override void Cancel()
        {
        }
    }

    private sealed class Marker : SceneComponent;
}
