/*
 * Plays the dodge of each hero without ticking the world, and checks that the body stays near the
 * ground throughout.
 */
namespace Vortane.Tests;

/// <summary>How clips move the bodies of characters.</summary>
public sealed class CharacterTests
{
    [Fact]
    public void HeroesRollOverTheGround()
    {
        using var world = new World(new WorldSettings { Content = GameContent.All });
        foreach (var character in GameContent.All.Addresses.Where(address => address.StartsWith("characters/heroes/", StringComparison.Ordinal)))
        {
            var hero = world.Copy(GameContent.All.LoadNow<SceneObject>(character));
            var animator = hero.Get<Animator>()!;
            animator.Trigger("Dodge");
            // Checks after each 0.02 s, so that a short dip in the middle of the roll is noticed
            // too.
            for (var time = 0f; time < 0.6f; time += 0.02f)
            {
                animator.Advance(0.02f);
                // Takes each corner through the bone of its part into the world, since the pose
                // shows only there.
                var lowest = hero.Get<BodyRenderer>()!.Parts.Min(part => part.Mesh.Vertices.Min(corner => part.Bone.PointToWorld(corner).Y));
                Assert.True(lowest is > -0.25f and < 0.2f, $"{character} after {time:0.00} s: the lowest point is at {lowest:0.00} m.");
            }
        }
    }
}
