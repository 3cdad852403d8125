/*
 * Checks that an object with a one-second timer ends by its policy, and that a pooled object
 * starts its time afresh with each activation. Load builds the object from JSON, with the
 * DestroyComponent on a child, and the tests count its Destroyed event while ticking the entered
 * world. The tick counts matter: 50 ticks stay short of the second and 70 go past it.
 */
namespace Vortane.Infrastructure.Tests;

public sealed class LifetimeTests : IDisposable
{
    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData("DestroyObject", true, 0)]
    [InlineData("SendEvent", false, 1)]
    [InlineData("DestroyObject | SendEvent", true, 1)]
    public void ObjectEndsByItsPolicyWhenItsTimeIsOver(string policy, bool isGone, int told)
    {
        using var entered = _world.Enter();
        var life = Load(policy);
        var heard = 0;
        life.DestroyComponent!.Destroyed.Add(() => heard++);
        _world.RunTicks(50);
        Assert.Equal((true, 0), (life.Exists(), heard));
        _world.RunTicks(20);
        // The event belongs to SendEvent alone: "DestroyObject" removes the object with a count of
        // 0, and only the combined policy gives both.
        Assert.Equal((isGone, told), (!life.Exists(), heard));
    }

    [Fact]
    public void PooledObjectCountsAnewInEachUse()
    {
        using var entered = _world.Enter();
        var life = Load("SendEvent");
        var heard = 0;
        life.DestroyComponent!.Destroyed.Add(() => heard++);
        _world.RunTicks(50);
        life.SceneObject.Active = false;
        _world.RunTicks(50);
        life.SceneObject.Active = true;
        // By now the object has been active for 100 ticks in two halves. A timer that went on from
        // the first half would have fired, so zero proves the new start.
        _world.RunTicks(50);
        Assert.Equal(0, heard);
        _world.RunTicks(20);
        Assert.Equal(1, heard);
        life.SceneObject.Active = false;
        life.SceneObject.Active = true;
        _world.RunTicks(70);
        Assert.Equal(2, heard);
    }

    [Fact]
    public void PooledObjectThatWasPreparedBeforeItsActivationEndsOnce()
    {
        using var entered = _world.Enter();
        var life = Load("SendEvent");
        var heard = 0;
        life.DestroyComponent!.Destroyed.Add(() =>
        {
            heard++;
            // Deactivates the object from inside its own event, as a pool would on taking it back.
            life.SceneObject.Active = false;
        });
        for (var use = 1; use <= 2; use++)
        {
            life.SceneObject.Active = false;
            // Restart comes while the object is inactive and activation follows. The two together
            // must still give one ending per use.
            life.Restart();
            life.SceneObject.Active = true;
            _world.RunTicks(70);
            Assert.Equal(use, heard);
        }
    }

    private AutoDestroyComponent Load(string policy) => _world.Stand<AutoDestroyComponent>($$"""
        {
          "components": [ { "type": "TimerComponent", "seconds": 1 }, { "type": "AutoDestroyComponent" } ],
          "children": [ { "name": "End", "components": [ { "type": "DestroyComponent", "destroyingObject": "#", "policy": "{{policy}}" } ] } ]
        }
        """);
}
