/*
 * Checks how the battle camera follows a unit, reacts to pushes and shakes, and how scenery turns
 * clear in its sight. The tests build small objects from inline JSON in one bare World and advance
 * it by hand, so each result depends only on the ticks a test asks for. Load makes a camera with a
 * fixed offset of 10 up and 8 back, Unit makes something to follow, and Probe makes a trigger body
 * for the scenery test.
 */
namespace Vortane.Core.Battle.Client.Tests;

public sealed class BattleCameraTests : IDisposable
{
    private const float Step = 0.03f;

    /// <summary>
    /// xUnit creates a new instance of the class for each test, so no test sees the objects of
    /// another, and Dispose ends the world after each.
    /// </summary>
    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    [Fact]
    public void SnapsToItsUnitAndTurnsAboutIt()
    {
        var camera = Load(moveLerpSpeed: 10);
        camera.YRotation = 90;
        Assert.Equal(Vector3.Zero, camera.Transform.Position);
        var unit = Unit(new Vector3(5, 0, 5));
        camera.StartFollowing(unit);
        // The offset (0, 10, -8) turned by 90 degrees is (-8, 10, 0); added to the unit at (5, 0,
        // 5) it gives (-3, 10, 5). No tick has run, so following starts with a jump, not a glide.
        Near(new Vector3(-3, 10, 5), camera.Transform.Position);
        // 370 degrees must give the same place as 10, so a full turn makes no difference.
        camera.YRotation = 370;
        var turned = camera.Transform.Position;
        camera.YRotation = 10;
        Near(turned, camera.Transform.Position);
        camera.YRotation = 0;
        Near(new Vector2(0, 1), camera.ForwardXZ);
        // With its unit destroyed the camera stops ticking and keeps its last place, which is the
        // unit's (5, 0, 5) plus the unturned offset.
        unit.SceneObject.Destroy();
        _world.Tick(Step);
        Assert.False(camera.IsTickable);
        Near(new Vector3(5, 10, -3), camera.Transform.Position);
    }

    [Fact]
    public void GlidesAfterItsUnitWithEveryFrame()
    {
        var camera = Load(moveLerpSpeed: 10);
        var unit = Unit(Vector3.Zero);
        camera.StartFollowing(unit);
        unit.Position = new Vector3(10, 0, 0);
        // Frames of a third of a step: the picture also moves in frames without a step.
        var places = new float[9];
        for (var i = 0; i < places.Length; i++)
        {
            _world.Tick(Step / 3);
            places[i] = camera.Transform.Position.X;
        }

        // The first four frames are not compared with one another; from then on each frame must
        // bring the camera further.
        for (var i = 4; i < places.Length; i++)
            Assert.True(places[i] > places[i - 1], $"It stands still in frame {i}: {string.Join(", ", places)}");
        // Nine frames are 0.09 seconds. By then the camera must be well on its way to 10, but must
        // not have jumped there.
        Assert.InRange(places[^1], 3, 7);
    }

    [Fact]
    public void HitsAndBurstsMoveThePictureALittleAndItComesBack()
    {
        var camera = Load(moveLerpSpeed: 10);
        camera.StartFollowing(Unit(Vector3.Zero));
        var place = camera.Transform.Position;
        // A whole crowd attacks while rockets explode all round.
        for (var i = 0; i < 30; i++)
        {
            // Added up, 30 pushes of 0.1 would move the picture by 3; the upper bound of 0.7 shows
            // that they are limited together.
            camera.Push(new Vector3(0.1f, 0, 0));
            camera.Shake(1);
        }

        _world.Tick(Step);
        Assert.InRange(Vector3.Distance(place, camera.Transform.Position), 0.05f, 0.7f);
        _world.RunTicks(60, Step);
        Near(place, camera.Transform.Position);
        // The near burst runs first. Its 60 ticks, 1.8 seconds, let the picture settle before the
        // far one is measured from the same place.
        Assert.True(Burst(away: 2) > 2 * Burst(away: 12));

        float Burst(float away)
        {
            _world.Stand<CameraShake>($$"""{ "position": [{{away}}, 0, 0], "components": [ { "type": "CameraShake" } ] }""");
            // Max runs the lambda once for each of the 60 numbers, so it also drives the ticks and
            // keeps the greatest distance from rest.
            return Enumerable.Range(0, 60).Max(_ =>
            {
                _world.Tick(Step);
                return Vector3.Distance(place, camera.Transform.Position);
            });
        }
    }

    [Fact]
    public void SceneryIsClearWhileItStandsInTheSightAndASecondLonger()
    {
        BattleLayers.Apply(_world.Physics);
        var wall = _world.Copy(new Content([new ContentTexts
        {
            ["solid.json"] = """{ "type": "Material" }""",
            ["clear.json"] = """{ "type": "Material", "color": "#FFFFFF00" }""",
            ["wall.json"] = """
                {
                  "components": [ { "type": "MeshRenderer", "materials": ["solid"] } ],
                  "children": [ { "name": "Blocker", "components": [
                    { "type": "BoxCollider", "isTrigger": true, "size": [4, 4, 4] },
                    { "type": "CameraBlocker", "renderer": "#:MeshRenderer", "hidenMaterials": ["clear"] } ] } ]
                }
                """,
        }], typeof(CameraBlocker).Assembly).LoadNow<MeshRenderer>("wall"));
        var unit = Probe(BattleLayers.Units);
        var sight = Probe(BattleLayers.Camera);
        unit.Position = Vector3.Zero;
        // A body on the Units layer inside the trigger must not clear the wall; only the one on
        // the Camera layer does.
        Assert.False(IsClearAfter(0.1f));
        sight.Position = Vector3.Zero;
        Assert.True(IsClearAfter(0.1f));
        sight.Position = new Vector3(50, 0, 0);
        Assert.True(IsClearAfter(0.8f));
        // If it comes back in time, it stays clear while it is there.
        sight.Position = Vector3.Zero;
        // Two seconds are longer than the delay after leaving, so this fails if the return does
        // not stop the countdown that had begun.
        Assert.True(IsClearAfter(2));
        sight.Position = new Vector3(50, 0, 0);
        Assert.False(IsClearAfter(1.2f));

        bool IsClearAfter(float seconds)
        {
            // The cast drops the fraction: 0.8 seconds become 26 ticks, or 0.78 seconds, which is
            // still within the delay.
            _world.RunTicks((int)(seconds / Step), Step);
            return wall.SharedMaterials[0].Alpha == 0;
        }
    }

    /// <summary>An object that triggers detect, far away at first.</summary>
    private Transform Probe(int layer) => _world.Stand<Body>($$"""
        { "layer": {{layer}}, "position": [50, 0, 0], "components": [ { "type": "Body", "kinematic": true }, { "type": "BoxCollider", "isTrigger": true } ] }
        """).Transform;

    private BattleCamera Load(float moveLerpSpeed) => _world.Stand<BattleCamera>($$"""
        { "components": [ { "type": "Camera" }, { "type": "BattleCamera", "offset": [0, 10, -8], "moveLerpSpeed": {{moveLerpSpeed}} } ] }
        """);

    private Transform Unit(Vector3 at)
    {
        var unit = new SceneObject(_world, "Unit");
        unit.Transform.Position = at;
        return unit.Transform;
    }

    /// <summary>
    /// Turning by sine and cosine leaves small rounding errors, so places count as equal within a
    /// thousandth.
    /// </summary>
    private static void Near(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 0.001f, $"Expected {expected}, but it is {actual}.");

    private static void Near(Vector2 expected, Vector2 actual) => Assert.True(Vector2.Distance(expected, actual) < 0.001f, $"Expected {expected}, but it is {actual}.");
}
