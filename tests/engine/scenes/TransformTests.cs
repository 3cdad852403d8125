/*
 * Checks how world and local values of a Transform follow from its parent, when it moves, turns,
 * scales or changes. Results are compared within 1e-4, since rotations round.
 */
namespace Engine.Tests;

public sealed class TransformTests : IDisposable
{
    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    private Transform New(Transform? parent = null) => new SceneObject(_world, "t", parent?.SceneObject).Transform;

    [Fact]
    public void ChildFollowsItsParentAndKeepsItsPlaceWhenAsked()
    {
        var parent = New();
        var child = New(parent);
        child.LocalPosition = new(0, 0, 2);
        parent.LocalScale = new(3, 3, 3);
        parent.EulerAngles = new(0, 90, 0);
        parent.Position = new(1, 0, 0);
        // The local (0, 0, 2) is scaled by 3 to (0, 0, 6), turned by 90 degrees to (6, 0, 0) and
        // moved by 1 to (7, 0, 0).
        Assert.True((child.Position - new Vector3(7, 0, 0)).Length() < 1e-4f, $"forward turned to the right: {child.Position}");
        Assert.True((parent.PointToLocal(child.Position) - new Vector3(0, 0, 2)).Length() < 1e-4f);

        child.SetParent(null, keepWorld: true);
        Assert.True((child.Position - new Vector3(7, 0, 0)).Length() < 1e-4f);
        Assert.True((child.WorldScale - new Vector3(3)).Length() < 1e-4f);
        // Now the local values stay and the world place changes. With the parent at the origin,
        // SizeToWorld, which scales and turns without moving, gives the expected place.
        child.SetParent(parent, keepWorld: false);
        parent.Position = Vector3.Zero;
        Assert.True((child.Position - parent.SizeToWorld(child.LocalPosition)).Length() < 1e-4f);
    }

    /// <summary>For example a picture that lies on the ground, below an object that is wide but not high.</summary>
    [Fact]
    public void ScaleOfTheParentKeepsItsDirectionsBelowARotation()
    {
        var parent = New();
        parent.LocalScale = new(3, 1, 5);
        var child = New(parent);
        child.LocalEulerAngles = new(90, 0, 0);
        // Turned by 90 degrees about X, the child's Y lies along the parent's Z and takes its 5,
        // while its Z takes the 1.
        Assert.True((child.WorldScale - new Vector3(3, 5, 1)).Length() < 1e-4f, $"{child.WorldScale}");
        child.SetParent(null, keepWorld: true);
        // Leaving and coming back with the world values kept must return the local scale to one,
        // or each change of parent would distort the child.
        child.SetParent(parent, keepWorld: true);
        Assert.True((child.LocalScale - Vector3.One).Length() < 1e-4f, $"{child.LocalScale}");
    }

    [Fact]
    public void CannotBecomeItsOwnGrandchild()
    {
        var parent = New();
        var child = New(parent);
        Assert.Throws<InvalidOperationException>(() => parent.SetParent(child, true));
    }
}
