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
            if (i == 5)
                first = way;
            if (i >= 5)
                Assert.Equal(first, way, 3);
        }

        Assert.Equal(3 * frame, first, 3);
        Assert.Equal(0, truth.Farthest);

        // Whoever is put elsewhere does not fly there.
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
            unit.Transform.Position = new Vector3(i * 0.1f, 0, 0);
            Assert.Equal(unit.Transform.Position, picture.Transform.Position);
        }
    }

    /// <summary>In a fixed step the battle must find the picture where the body is.</summary>
    private sealed class Listener : SceneComponent
    {
        public float Farthest { get; private set; }

        protected override void FixedStep() => Farthest = Math.Max(Farthest, Transform.LocalPosition.Length());
    }
}
