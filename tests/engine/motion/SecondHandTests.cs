/*
 * Bends an arm under a body, hangs a grip from a second branch of the same body, and runs one tick
 * to see whether SecondHand brings the hand to the grip or leaves it where the pose put it.
 */
namespace Engine.Tests;

public sealed class SecondHandTests
{
    [Theory]
    [InlineData("a hand near the grip takes it", 0.1f, -0.1f, 0.4f, true)]
    [InlineData("also when it has to reach up", 0.12f, 0, 0.42f, true)]
    [InlineData("a hand that a clip keeps away stays there", 0.3f, 0.6f, 0.9f, false)]
    public void HoldsWhatTheOtherHandCarries(string why, float x, float y, float z, bool holds)
    {
        using var world = new World();
        var body = new SceneObject(world, "Body");
        var arm = new SceneObject(world, "Arm", body);
        var forearm = new SceneObject(world, "Forearm", arm);
        var hand = new SceneObject(world, "Hand", forearm);
        // Two bones of 0.3 reach at most 0.6 from the arm's root. The first two grips are about
        // 0.42 and 0.44 away, the third about 1.12, which no bend of the arm can reach.
        forearm.Transform.LocalPosition = hand.Transform.LocalPosition = new Vector3(0, -0.3f, 0);
        arm.Transform.LocalRotation = Angles.FromEuler(new Vector3(-40, 0, 0));
        forearm.Transform.LocalRotation = Angles.FromEuler(new Vector3(-60, 0, 0));
        // Read before the tick, so it is the place that the pose alone gives the hand.
        var before = hand.Transform.Position;
        var carrier = new SceneObject(world, "Carrier", body);
        carrier.Transform.LocalPosition = new Vector3(x, y, z);
        var grip = new SceneObject(world, "Grip", new SceneObject(world, "Gun", carrier));
        body.Add(Authored.New<SecondHand>(("hand", hand.Transform), ("carrier", carrier.Transform)));

        world.Tick(0.02f);

        var wanted = holds ? grip.Transform.Position : before;
        Assert.True(Vector3.Distance(wanted, hand.Transform.Position) < 0.01f, $"{why}: {hand.Transform.Position} instead of {wanted}");
    }
}
