/*
 * Drives an Animator through states, blends, transitions and clip events, and reads the result
 * from the position of one child, "Arm". Each clip holds that child at a constant X, so the value
 * tells which clip plays, or how two are mixed. The constructor builds a controller with the
 * states alive, dead and ghost, which most tests use. World.Tick moves the animation and raises
 * events, while Advance moves it without raising any.
 */
namespace Engine.Tests;

public sealed class AnimatorTests : IDisposable
{
    private readonly World _world = new();
    private readonly SceneObject _unit;
    private readonly Animator _animator;
    private readonly Steps _steps;

    /// <summary>
    /// Receives the clips' events. Then lets a test react from inside the event, while the animator
    /// is still in the middle of its step.
    /// </summary>
    private sealed class Steps : SceneComponent
    {
        public int Count;
        public Action? Then;

        [ClipEvent]
        public void FootStep()
        {
            Count++;
            Then?.Invoke();
        }

        /// <summary>
        /// The clip at speed 1 names this method too, but it lacks the ClipEvent attribute and so
        /// must not be called.
        /// </summary>
        public void Secret() => throw new InvalidOperationException("not for clips");
    }

    public AnimatorTests()
    {
        _unit = new SceneObject(_world, "unit");
        _ = new SceneObject(_world, "Arm", _unit);
        _steps = _unit.Add<Steps>();
        _animator = _unit.Add<Animator>();
        _animator.Controller = Authored.New<AnimatorController>(
            ("parameters", new[] { Parameter("dead", AnimatorController.ParameterKind.Trigger), Parameter("speed", AnimatorController.ParameterKind.Float) }),
            ("layers", new[]
            {
                Authored.New<AnimatorController.Layer>(
                    ("states", new[] { State("alive", "speed", (Clip(0, true), 0), (Clip(1, true, "FootStep", "Secret"), 1)), State("dead", null, (Clip(5, false, "FootStep"), 0)), State("ghost", null, (Clip(9, true), 0)) }),
                    ("transitions", new[]
                    {
                        Authored.New<AnimatorController.Transition>(("to", "dead"), ("seconds", 0f),
                            ("when", new[] { Authored.New<AnimatorController.Condition>(("parameter", "dead")) })),
                        Authored.New<AnimatorController.Transition>(("from", "dead"), ("to", "ghost"), ("after", 1f), ("seconds", 0f)),
                    })),
            }));
    }

    public void Dispose() => _world.Dispose();

    private float Arm => _unit.Children[0].Transform.LocalPosition.X;

    private static AnimatorController.Parameter Parameter(string name, AnimatorController.ParameterKind kind) =>
        Authored.New<AnimatorController.Parameter>(("name", name), ("kind", kind));

    private static AnimatorController.State State(string name, string? blend, params (AnimationClip Clip, float At)[] motions) =>
        Authored.New<AnimatorController.State>(("name", name), ("blend", blend),
            ("motions", motions.Select(motion => Authored.New<AnimatorController.Motion>(("clip", motion.Clip), ("at", motion.At))).ToArray()));

    /// <summary>
    /// An event lies at 0.25 seconds, halfway through the clip, so a tick of 0.3 from the start
    /// passes it once.
    /// </summary>
    private static AnimationClip Clip(float x, bool loop, params string[] calls) => Authored.New<AnimationClip>(
        ("length", 0.5f), ("loop", loop),
        ("tracks", new[] { Authored.New<AnimationClip.Track>(("path", "Arm"), ("times", new[] { 0f }), ("values", new[] { new Vector3(x, 0, 0) })) }),
        ("events", calls.Select(call => Authored.New<AnimationClip.Event>(("time", 0.25f), ("call", call))).ToArray()));

    [Fact]
    public void BlendsByAParameterAndHearsEachEventOnceAlsoInALongTick()
    {
        _animator.Set("speed", 0.6f);
        _animator.Set("unknown", true);
        // A speed of 0.6 lies between the motions at 0 and 1, so the arm is at 0 * 0.4 + 1 * 0.6.
        // The unknown parameter above is ignored.
        _world.Tick(0.3f);
        Assert.Equal(0.6f, Arm, 1e-4f);
        Assert.Equal(1, _steps.Count);
        // The time is now 0.6, which is 0.1 into the second round and before its event. The long
        // Advance afterwards passes many events but raises none.
        _world.Tick(0.3f);
        Assert.Equal(1, _steps.Count);
        _animator.Advance(6);
        Assert.Equal(1, _steps.Count);
    }

    [Fact]
    public void TriggerLeadsAwayOnceAndADeactivatedViewComesBackAlive()
    {
        _animator.Set("speed", 1);
        _animator.Trigger("dead");
        _world.Tick(0.1f);
        // The trigger reads 0 because the transition has used it up, and the arm is at 5 at once
        // because the change takes 0 seconds.
        Assert.Equal(("dead", 0f, 5f), (_animator.StateOf(), _animator.Get("dead"), Arm));

        // This trigger is still waiting when the unit is deactivated. It must be forgotten
        // together with the state, or the unit would die again on its return, while the speed is
        // kept.
        _animator.Trigger("dead");
        _unit.Active = false;
        _unit.Active = true;
        _world.Tick(0.1f);
        Assert.Equal(("alive", 1f, 1f), (_animator.StateOf(), _animator.Get("speed"), Arm));
    }

    [Fact]
    public void ALongStepGoesThroughAllStatesThatLieInItAndHearsTheirEvents()
    {
        _animator.Trigger(Animator.HashOf("dead"));
        _animator.Advance(0.4f);
        Assert.Equal(("dead", 5f, 0), (_animator.StateOf(), Arm, _steps.Count));
        // Requesting a state again restarts it.
        _animator.Trigger("dead");
        // Without the restart, 0.4 + 0.2 would have passed the end of the clip at 0.5 and led to
        // ghost.
        _animator.Advance(0.2f);
        Assert.Equal("dead", _animator.StateOf());
        // From 0.2 to 0.53, this one tick passes the event at 0.25 and the end at 0.5. The step
        // must be split there, so that the event of dead is heard before ghost takes over.
        _world.Tick(0.33f);
        Assert.Equal(("ghost", 9f, 1), (_animator.StateOf(), Arm, _steps.Count));
        _animator.Rebind();
        // Rebind returns to the first state, and a step of zero length is enough to write its
        // pose.
        _animator.Advance(0);
        Assert.Equal(("alive", 0f), (_animator.StateOf(), Arm));
    }

    /// <summary>Otherwise, a hero who turns twice within a moment would twitch.</summary>
    [Fact]
    public void AChangeDuringAnotherOneGoesOnFromThePoseBetweenThem()
    {
        _animator.Controller = Authored.New<AnimatorController>(
            ("parameters", new[] { Parameter("left", AnimatorController.ParameterKind.Trigger), Parameter("right", AnimatorController.ParameterKind.Trigger) }),
            ("layers", new[]
            {
                Authored.New<AnimatorController.Layer>(
                    ("states", new[] { State("ahead", null, (Clip(0, true), 0)), State("left", null, (Clip(-1, true), 0)), State("right", null, (Clip(1, true), 0)) }),
                    ("transitions", new[] { Change("left"), Change("right") })),
            }));
        var (before, longest) = (0f, 0f);
        for (var tick = 0; tick < 30; tick++)
        {
            // The second change begins about a quarter of the way to the left, with the arm near
            // -0.25. Starting from either pure pose instead would make it jump.
            if (tick is 0 or 5)
                _animator.Trigger(tick == 0 ? "left" : "right");
            _world.Tick(0.01f);
            longest = Math.Max(longest, Math.Abs(Arm - before));
            before = Arm;
        }

        Assert.Equal(1, Arm);
        // Going evenly from about -0.3 to 1 within 20 ticks takes some 0.065 a tick, so 0.15
        // leaves room for that but not for a jump.
        Assert.InRange(longest, 0, 0.15f);

        static AnimatorController.Transition Change(string to) => Authored.New<AnimatorController.Transition>(
            ("to", to), ("seconds", 0.2f), ("when", new[] { Authored.New<AnimatorController.Condition>(("parameter", to)) }));
    }

    [Fact]
    public void AControllerLikeAnotherPlaysItsOwnMotionsInAState()
    {
        // Only dead is replaced. The states, parameters and transitions come from the other
        // controller, so alive still gives 1 at full speed, while dead gives 7 and no longer 5.
        var other = Authored.New<AnimatorController>(("like", _animator.Controller), ("instead", new[]
        {
            Authored.New<AnimatorController.Replacement>(("state", "dead"), ("motions", new[] { Authored.New<AnimatorController.Motion>(("clip", Clip(7, false))) })),
        }));
        ((INormalised)other).Normalise("other");
        _animator.Controller = other;
        _animator.Set("speed", 1);
        _animator.Advance(0.1f);
        Assert.Equal(1, Arm);
        _animator.Trigger("dead");
        _animator.Advance(0.1f);
        Assert.Equal(7, Arm);
    }

    [Fact]
    public void WhoeverHearsAnEventMayDoAnythingWithTheAnimator()
    {
        // Destroying comes last, because the unit does not return from it. Even then, setting
        // Active afterwards must do no harm.
        foreach (var then in (Action[])[_animator.Rebind, () => _animator.Advance(1), () => _unit.Active = false, () => _unit.Destroy()])
        {
            _animator.Rebind();
            _animator.Set("speed", 1);
            _steps.Then = then;
            _world.Tick(0.3f);
            _unit.Active = true;
        }

        // One step is heard for each of the four reactions, so none of them raises the event a
        // second time. The empty log shows that none caused an error that was merely caught and
        // logged.
        Assert.Equal(4, _steps.Count);
        Assert.Empty(_world.Log.Lines);
    }
}
