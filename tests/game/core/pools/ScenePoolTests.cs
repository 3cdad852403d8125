/*
 * Checks a pool of scene objects that takes bullets back when they raise ReadyForRelease. NewPool
 * copies a template; idle copies lie under the first child of "Bullets" and handed-out ones under
 * the second, where Count reads them. Bullets report their hooks to _hookCalled, so a test can
 * record the order or call the pool from inside a hook. Tests that destroy bullets tick the world
 * before they look at what is left.
 */
using Engine.Tests;

namespace Vortane.Infrastructure.Tests;

public sealed class ScenePoolTests : IDisposable
{
    private readonly World _world;
    private readonly World.Entered _entered;
    private readonly SceneObject _template = SceneObject.Template("bullet");
    private readonly LogRecorder _log = new();
    /// <summary>
    /// Null keeps the hooks silent. Handlers that call the pool again clear it first, so that they
    /// do not answer the hooks they cause themselves.
    /// </summary>
    private Action<Bullet, string>? _hookCalled;

    public ScenePoolTests()
    {
        _world = new World(new WorldSettings { Log = new Log(_log) });
        _entered = _world.Enter();
        _template.Add<Bullet>();
    }

    public void Dispose()
    {
        _entered.Dispose();
        _world.Dispose();
    }

    [Fact]
    public void NothingIsSwitchedOffOnItsWayOut()
    {
        var heard = new List<string>();
        var pool = NewPool(initialCount: 0, maxCount: 1);
        _hookCalled = (_, hook) => heard.Add(hook);
        pool.Get().Finish();
        // The idle bullet is reused: OnGet runs while it is still off, just as OnRelease ran while
        // it was still on.
        pool.Get();
        // The first copy was already created active.
        Assert.Equal(["OnGet", "OnRelease", "WhenDisabled", "OnGet", "WhenEnabled"], heard);
    }

    [Fact]
    public void ObjectThatEndsWhileItIsHandedOutGoesToNobodyElseMeanwhile()
    {
        var pool = NewPool(initialCount: 1, maxCount: 5);
        Bullet? other = null;
        _hookCalled = (bullet, hook) =>
        {
            if (hook != "WhenEnabled")
                return;
            _hookCalled = null;
            bullet.Finish();
            // The bullet has just gone back while the outer Get is still running. This inner Get
            // must yield another one, or both callers would hold the same bullet. In the end one
            // is idle and one is out.
            other = pool.Get();
        };
        var ended = pool.Get();
        Assert.NotSame(ended, other);
        Assert.Equal((1, 1), Count());
        Assert.Same(ended, pool.Get());
    }

    [Fact]
    public void LimitHoldsForIdleObjectsOnly()
    {
        // The limit also trims the initial stock: 3 are asked for and 2 stay.
        var pool = NewPool(initialCount: 3, maxCount: 2);
        _world.Tick(0.1f);
        Assert.Equal((2, 0), Count());
        var bullets = new[] { pool.Get(), pool.Get(), pool.Get(), pool.Get() };
        // The two idle bullets and two new copies are out, which the limit of 2 does not prevent.
        // Once all four are released, 2 are kept.
        Assert.Equal((0, 4), Count());
        foreach (var bullet in bullets)
            pool.Release(bullet);
        _world.Tick(0.1f);
        Assert.Equal((2, 0), Count());
        pool.Get();
        // Dispose destroys the one idle bullet and leaves the one that is handed out.
        pool.Dispose();
        _world.Tick(0.1f);
        Assert.Equal((0, 1), Count());
    }

    [Fact]
    public void ObjectsComeBackByThemselvesWithoutAllocating()
    {
        var pool = NewPool(initialCount: 2, maxCount: 2);
        // A first round before the measured one, so that one-time allocations are not counted.
        Use();
        Allocations.AssertNone(Use);
        Assert.Equal((2, 0), Count());

        void Use()
        {
            var (first, second) = (pool.Get(), pool.Get());
            first.Finish();
            second.Finish();
        }
    }

    /// <summary>
    /// A warning is due where Release meets a bullet already being released. A bullet given back
    /// while it is handed out arrives inactive, so the test does not release it again. The last
    /// case needs an idle bullet, since a fresh copy reports no WhenEnabled.
    /// </summary>
    [Theory]
    [InlineData("released twice", 1, 1)]
    [InlineData("released by hand, then finished", 1, 0)]
    [InlineData("released in OnRelease", 1, 1)]
    [InlineData("released in WhenDisabled", 1, 1)]
    [InlineData("released in OnGet", 1, 0)]
    [InlineData("finished in WhenEnabled", 1, 0)]
    public void NoObjectEverHasTwoOwners(string how, int initialCount, int warnings)
    {
        var pool = NewPool(initialCount, maxCount: 5);
        _hookCalled = (bullet, hook) =>
        {
            if (!how.EndsWith(hook))
                return;
            _hookCalled = null;
            if (how.StartsWith("released"))
                pool.Release(bullet);
            else
                bullet.Finish();
        };
        var bullet = pool.Get();
        if (bullet.SceneObject.Active)
            pool.Release(bullet);
        if (how == "released twice")
            pool.Release(bullet);
        // Finishing a bullet that is already back changes nothing and logs nothing.
        bullet.Finish();
        Assert.Equal(((1, 0), warnings), (Count(), _log.Entries.Count));

        // If the bullet lay in the pool twice, both calls would return it.
        var (next, other) = (pool.Get(), pool.Get());
        Assert.Same(bullet, next);
        Assert.NotSame(next, other);
        next.Finish();
        Assert.Equal((1, 1), Count());
    }

    [Fact]
    public void DestroyedObjectsAreForgotten()
    {
        var pool = NewPool(initialCount: 3, maxCount: 3);
        var bullet = pool.Get();
        bullet.SceneObject.Destroy();
        // Of 3 bullets one is destroyed while out and one while idle. That leaves one alive, so
        // the second Get below needs a new copy.
        _world.Scenes.FindByName("Bullets/Pool")!.Children[0].Destroy();
        _world.Tick(0.1f);
        Assert.StartsWith("Release Null Object", Assert.Throws<ArgumentNullException>(() => pool.Release(bullet)).Message);
        Assert.True(pool.Get().Exists() && pool.Get().Exists());
        // A factory that returns a destroyed bullet makes Get throw as well.
        Assert.Throws<ArgumentNullException>(() => new ScenePool<Bullet>(() => bullet, _ => { }, null, null, 0, 1).Get());
    }

    [Fact]
    public void PathsFindContainersAndMakeWhatIsMissing()
    {
        var fx = new SceneObject(_world, "Fx");
        var pool = new SceneObject(_world, "Pool", fx);
        var config = _world.Stand<ConfigHolder>("""
            { "components": [ { "type": "ConfigHolder", "config": { "poolContainerPath": "Fx/Pool", "objectContainerPath": "Fx/Live/Bullets", "initialCount": 4 } } ] }
            """).Config;
        Assert.Same(pool, config.PoolContainer!.SceneObject);
        Assert.Same(config.ObjectContainer, config.ObjectContainer);
        // Live and Bullets did not exist and were created under the Fx that did.
        Assert.Same(fx, config.ObjectContainer!.Parent!.Parent!.SceneObject);
        // Only initialCount is authored, yet MaxCount reads 4 too.
        Assert.Equal(4, config.MaxCount);
    }

    private AutoReleasingScenePool<Bullet> NewPool(int initialCount, int maxCount)
    {
        var provider = new TemplateInstanceProvider<Bullet>(_template);
        return new(
            () =>
            {
                var bullet = provider.Instantiate();
                // Set after the copy is made, so hooks that run during Instantiate find null and
                // report nothing.
                bullet.Test = this;
                return bullet;
            },
            provider.Destroy, new NativePoolConfig(initialCount, maxCount, "Bullets"));
    }

    private (int Idle, int Out) Count()
    {
        var root = _world.Scenes.FindByName("Bullets")!;
        Assert.All(root.Children[0].Children, bullet => Assert.False(bullet.Active));
        return (root.Children[0].Children.Count, root.Children[1].Children.Count);
    }

    private sealed class Bullet : SceneComponent, IPoolObject, IAutoReleased
    {
        public ScenePoolTests? Test;

        public event Action<IAutoReleased>? ReadyForRelease;

        public void Finish() => ReadyForRelease?.Invoke(this);

        public void OnGet() => Test?._hookCalled?.Invoke(this, nameof(OnGet));

        public void OnRelease() => Test?._hookCalled?.Invoke(this, nameof(OnRelease));

        protected override void WhenEnabled() => Test?._hookCalled?.Invoke(this, nameof(WhenEnabled));

        protected override void WhenDisabled() => Test?._hookCalled?.Invoke(this, nameof(WhenDisabled));
    }

    private sealed class ConfigHolder : SceneComponent
    {
        [Authored] public PathPoolConfig Config = new();
    }
}
