/*
 * Checks that a scene object with BetweenSteps glides through frames shorter than a fixed step
 * while its parent body moves only in steps. Ticks here last 0.012, so 2.5 of them make one step
 * of 0.03. xUnit builds a new instance, and so a new world, for each case, and disposing Ground
 * also asserts that nothing was logged.
 */
namespace Engine.Tests;

public sealed class BetweenStepsTests : IDisposable
{
    private readonly Ground _ground = new();

    public void Dispose() => _ground.Dispose();

    [Fact]
    public void PictureMovesEvenlyWhileTheBodyJumpsFromStepToStep()
    {
        _ground.Floor();
        var body = _ground.Unit(Vector3.Zero);
        var picture = new SceneObject(_ground.World, "Picture", body.SceneObject);
        picture.Add<BetweenSteps>();
        var truth = picture.Add<Listener>();
        body.Velocity = new Vector3(3, 0, 0);
        const float frame = Ground.Step / 2.5f;
        float before = 0, first = 0;
        for (var i = 0; i < 20; i++)
        {
            _ground.World.Tick(frame);
            var way = picture.Transform.Position.X - before;
            before += way;
            // Six frames cover 2.4 steps, so two finished steps exist to blend between; earlier
            // frames are not compared.
            if (i == 5)
                first = way;
            if (i >= 5)
                Assert.Equal(first, way, 3);
        }

        Assert.Equal(3 * frame, first, 3);
        Assert.Equal(0, truth.Farthest);

        // A body that is moved to another place is not interpolated.
        body.Transform.Position = new Vector3(40, 0, 0);
        _ground.World.Tick(Ground.Step);
        Assert.True(picture.Transform.Position.X > 39);
    }

    [Fact]
    public void PictureStaysWithWhomFramesMove()
    {
        var unit = new SceneObject(_ground.World, "Unit");
        var picture = new SceneObject(_ground.World, "Picture", unit);
        picture.Add<BetweenSteps>();
        for (var i = 1; i < 12; i++)
        {
            _ground.World.Tick(Ground.Step / 2.5f);
            // Moved after the tick and without a body, so the picture must follow at once, with no
            // blending.
            unit.Transform.Position = new Vector3(i * 0.1f, 0, 0);
            Assert.Equal(unit.Transform.Position, picture.Transform.Position);
        }
    }

    [Theory]
    [InlineData("a correction before a frame without a step", 1)]
    [InlineData("one before a frame with a step", 3)]
    public void PictureThatIsHeldBackFromACorrectionMovesOnEvenly(string why, int frames)
    {
        _ground.Floor();
        var body = _ground.Unit(Vector3.Zero);
        var steady = new SceneObject(_ground.World, "Steady", body.SceneObject);
        steady.Add<BetweenSteps>();
        var view = new SceneObject(_ground.World, "View", steady).Transform;
        body.Velocity = new Vector3(3, 0, 0);
        const float frame = Ground.Step / 2.5f;
        // The correction comes after 11 or 13 frames, that is 4.4 or 5.2 steps, and so at
        // different points between two steps.
        for (var i = 0; i < 10 + frames; i++)
            _ground.World.Tick(frame);

        var seen = view.Position;
        body.Transform.Position += new Vector3(0.4f, 0, 0.7f);
        // Writing the old world position back puts the body's jump into the view's local offset.
        // From then on only the even 0.036 per frame may show.
        view.Position = seen;
        for (var i = 0; i < 8; i++)
        {
            _ground.World.Tick(frame);
            Ground.Near(new(3 * frame, 0, 0), view.Position - seen, $"{why}, {i} frames later");
            seen = view.Position;
        }
    }

    /// <summary>In a fixed step, the visible position must equal that of the body.</summary>
    private sealed class Listener : SceneComponent
    {
        public float Farthest { get; private set; }

        protected override void FixedStep() => Farthest = Math.Max(Farthest, Transform.LocalPosition.Length());
    }
}
