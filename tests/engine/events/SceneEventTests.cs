/*
 * Checks the order, removal, failure and copying of the listeners of a SceneEvent, and
 * Subscriptions, which end several at once. Listeners made by Note write into a shared list that
 * Raise clears, fills by one Invoke and compares.
 */
namespace Engine.Tests;

public sealed class SceneEventTests : IDisposable
{
    private readonly World _world = new();
    private readonly List<string> _notes = [];
    private readonly SceneEvent<string> _event = new();

    public void Dispose() => _world.Dispose();

    private Action<string> Note(string who) => what => _notes.Add($"{who} {what}");

    private void Raise(string what, params string[] expected)
    {
        using var entered = _world.Enter();
        _notes.Clear();
        _event.Invoke(what);
        Assert.Equal(expected, _notes);
    }

    [Fact]
    public void ListenersMayLeaveAndFailWhileItRuns()
    {
        var second = Note("second");
        // The first run still reaches "second", though it was just removed, and not yet "late".
        // The second run adds another "late", which isn't heard in that run either, so there is
        // one note.
        _event.Add(_ =>
        {
            _event.Remove(second);
            _event.Add(Note("late"));
            throw new InvalidOperationException("broken");
        });
        _event.Add(second);
        Raise("one", "second one");
        // The exception goes to the world's log and doesn't keep the next listener from being
        // called.
        Assert.Single(_world.Log.Lines);
        Raise("two", "late two");
    }

    [Fact]
    public void WiredListenersStayAndComeFirst()
    {
        var added = Note("added");
        _event.Add(added);
        _event.Add(added);
        _event.Wire(Note("wired"));
        // Note returns a new delegate, so this matches no listener and must do no harm.
        _event.Remove(Note("unknown"));
        Raise("a", "wired a", "added a", "added a");
        // One call removes both entries of the same listener.
        _event.Remove(added);
        Raise("b", "wired b");
        _event.Add(added);
        _event.RemoveAll();
        Raise("c", "wired c");
    }

    [Fact]
    public void SubscriptionsEndTogether()
    {
        var subscriptions = new Subscriptions();
        // The second round shows that subscriptions can be used again after Dispose.
        for (var round = 0; round < 2; round++)
        {
            subscriptions.Add(_event, Note("listener"));
            // An event can't be passed as a value, so two lambdas tell how to join and leave it.
            subscriptions.Add(NotePlain, on => PlainEvent += on, off => PlainEvent -= off);
            Raise("a", "listener a");
            PlainEvent!("b");
            Assert.Equal(["listener a", "plain b"], _notes);
            subscriptions.Dispose();
            Raise("c");
            Assert.Null(PlainEvent);
        }
    }

    private event Action<string>? PlainEvent;

    private void NotePlain(string what) => _notes.Add($"plain {what}");

    private sealed class Bell : SceneComponent
    {
        [Authored] public SceneEvent Rung = new();
        public int Rings;

        public void Ring() => Rings++;
    }

    [Fact]
    public void CopyOfATemplateIsWiredToItself()
    {
        var template = SceneObject.Template("bell").Add<Bell>();
        // A wired listener goes along with the copy and then calls the copy, so bell counts 1 and
        // the template 0. One added by code stays behind.
        template.Rung.Wire(template.Ring);
        template.Rung.Add(() => _notes.Add("code"));
        var bell = _world.Copy(template);
        bell.Rung.Invoke();
        Assert.Equal((1, 0, 0), (bell.Rings, template.Rings, _notes.Count));
    }

    [Fact]
    public void RaisingAllocatesNothing()
    {
        var sum = 0;
        var rung = new SceneEvent<int>();
        rung.Add(value => sum += value);
        // Raised once before measuring, so that work done just the first time isn't counted.
        rung.Invoke(1);
        Allocations.AssertNone(() => rung.Invoke(2));
    }
}
