/*
 * Loads the battle and scene content, collects the triggers that lie on the ground or
 * bullet-stopping layer, and fails with a list of them.
 */
namespace Vortane.Tests;

public sealed class BattleLayersTests
{
    /// <summary>An area in the layer of the walls would stop bullets and block the view.</summary>
    [Fact]
    public void NoAreaOfTheContentStopsBullets()
    {
        var wrong = new List<string>();
        foreach (var address in GameContent.All.Addresses.Where(address => address.StartsWith("battle/") || address.StartsWith("scenes/")))
        {
            // A template is its own root and a scene can have several; an asset of another type
            // gives no roots and is passed over.
            IEnumerable<SceneObject> roots = GameContent.All.LoadNow<object>(address) switch
            {
                SceneObject template => [template],
                SceneAsset scene => scene.Roots,
                _ => [],
            };
            // Inactive objects count too. Both layers belong to one pattern, so the trigger and
            // CameraBlocker conditions hold for either.
            wrong.AddRange(roots.SelectMany(root => root.GetAllBelow<Collider>(inactive: true))
                .Where(collider => collider.IsTrigger && collider.Get<CameraBlocker>() is null && collider.SceneObject.Layer is BattleLayers.Ground or BattleLayers.BulletStops)
                .Select(area => $"{address}: {area}"));
        }

        Assert.True(wrong.Count == 0, string.Join("\n", wrong));
    }
}
