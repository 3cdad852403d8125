/*
 * Checks which trigger contacts are reported, to whom and when. Listeners attached through Listen
 * write "+name" or "-name" into one list shared by the whole test, so its order is the order of
 * the reports. AssertNotes lets two steps pass, compares the list and empties it, so each call
 * covers only what happened since the one before.
 */
namespace Engine.Tests;

public sealed class TriggerTests : IDisposable
{
    private readonly Ground _ground = new();
    private readonly List<string> _notes = [];

    public void Dispose() => _ground.Dispose();

    private sealed class Listener : SceneComponent, ITriggerReports
    {
        public List<string> Notes = [];
        public Action<Collider>? Entered;
        private bool _started;

        protected override void WhenStarted() => _started = true;

        public void TriggerEntered(Collider other)
        {
            // A listener must have been started before its first report arrives.
            Assert.True(_started);
            Notes.Add($"+{other.SceneObject.Name}");
            Entered?.Invoke(other);
        }

        public void TriggerLeft(Collider other) => Notes.Add($"-{other.SceneObject.Name}");
    }

    private Listener Listen(SceneObject owner)
    {
        var listener = owner.Add<Listener>();
        listener.Notes = _notes;
        return listener;
    }

    private SphereCollider Zone(float radius = 2)
    {
        var zone = _ground.Ball(Vector3.Zero, radius);
        zone.IsTrigger = true;
        return zone;
    }

    private Body Guest(Vector3 position, string name = "guest")
    {
        var guest = _ground.Unit(position);
        // Most of these tests have no floor, so with gravity a guest would fall out of the zone.
        guest.Gravity = false;
        guest.SceneObject.Name = name;
        return guest;
    }

    private void AssertNotes(string why, params string[] expected)
    {
        // The second step shows up a report that is wrongly repeated while nothing changes.
        _ground.Run(2);
        Assert.True(expected.SequenceEqual(_notes), $"{why}: {string.Join(' ', _notes)}");
        _notes.Clear();
    }

    [Fact]
    public void TellsWhoEntersAndLeavesOnceAndAnewWhenSomethingIsSwitchedOnOrGrows()
    {
        var zone = Zone();
        Listen(zone.SceneObject);
        var guest = Guest(new(5, 0, 0));
        var body = guest.Get<CapsuleCollider>()!;
        AssertNotes("outside");
        guest.Transform.Position = Vector3.Zero;
        AssertNotes("came in", "+guest");
        guest.Transform.Position = new(5, 0, 0);
        AssertNotes("went out", "-guest");
        // The guest stands still at x = 5, and its near side is about 4.6 from the centre, so
        // growth alone brings it in.
        zone.Radius = 5;
        AssertNotes("the zone grew over it", "+guest");
        zone.SwitchedOn = false;
        AssertNotes("no exit when the zone goes off");
        zone.SwitchedOn = true;
        AssertNotes("enters anew", "+guest");
        // No step runs in between, yet the contact counts as new: one more entry and no exit.
        body.SwitchedOn = false;
        body.SwitchedOn = true;
        AssertNotes("off and on between two steps is a new time", "+guest");
        guest.SceneObject.Active = false;
        AssertNotes("no exit when deactivated");
        guest.SceneObject.Active = true;
        AssertNotes("activated inside", "+guest");
        guest.SceneObject.Destroy();
        AssertNotes("no exit when destroyed");
    }

    /// <summary>
    /// The ball at x = 1 overlaps the zone of radius 2 in all cases, so only the flags decide. At
    /// least one side needs a body, and being a trigger is no obstacle.
    /// </summary>
    [Theory]
    [InlineData("a walker in a zone", true, false, false, false, true)]
    [InlineData("a wall in a zone: nobody has a body", false, false, false, false, false)]
    [InlineData("a trigger with a body", true, true, false, false, true)]
    [InlineData("two triggers without bodies", false, true, false, false, false)]
    [InlineData("layers that ignore each other", true, false, true, false, false)]
    [InlineData("colliders that ignore each other", true, false, false, true, false)]
    public void PairsThatReport(string why, bool hasBody, bool isTrigger, bool ignoresLayers, bool ignoresPair, bool reports)
    {
        var zone = Zone();
        Listen(zone.SceneObject);
        var other = _ground.Ball(new(1, 0, 0), 0.5f, layer: 9);
        other.IsTrigger = isTrigger;
        // Kinematic, so that the body neither falls nor is pushed, and the overlap lasts.
        if (hasBody)
            other.SceneObject.Add<Body>().Kinematic = true;
        _ground.Physics.IgnoreLayers(0, 9, ignoresLayers);
        _ground.Physics.Ignore(zone, other, ignoresPair);
        AssertNotes(why, reports ? ["+SphereCollider"] : []);
    }

    [Fact]
    public void BothSidesHearOnTheCollidersObjectAndOnThatOfItsBody()
    {
        var zone = Zone();
        zone.SceneObject.Name = "zone";
        Listen(zone.SceneObject);
        var body = Guest(new(1, 0, 0));
        Listen(body.SceneObject);
        var hand = new SceneObject(_ground.World, "hand", body.SceneObject);
        hand.Add<SphereCollider>().IsTrigger = true;
        Listen(hand);
        // The notes are sorted before the comparison, so the test fixes who hears what, but not in
        // which order the listeners are called.
        _ground.Run(2);
        // The zone is notified of both colliders, the body twice of the zone and the hand once; the body is not notified of its own hand.
        Assert.Equal(["+guest", "+hand", "+zone", "+zone", "+zone"], _notes.Order(StringComparer.Ordinal));
    }

    [Fact]
    public void ListenersMaySwitchOffWhatTheOthersWouldHearOf()
    {
        var zone = Zone();
        // The first listener deactivates the guest during its own report. Neither the zone's
        // second listener nor the guest's may then hear of the contact, and no exit follows.
        Listen(zone.SceneObject).Entered = other => other.SceneObject.Active = false;
        Listen(zone.SceneObject);
        var guest = Guest(Vector3.Zero);
        Listen(guest.SceneObject);
        AssertNotes("only the first one", "+guest");
    }

    [Fact]
    public void ReportsComeAfterTheStepInWhichItHappens()
    {
        Listen(Zone(1).SceneObject);
        var guest = Guest(new(-1.4f, 0, 0));
        guest.Velocity = new(5, 0, 0);
        // Only one step, since AssertNotes would run two and hide a late report. The guest starts
        // just outside the zone of radius 1 and moves 5 * 0.03 = 0.15 into it.
        _ground.Run(1);
        Assert.Equal(["+guest"], _notes);
        _notes.Clear();
    }
}
