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
        Assert.True((child.Position - new Vector3(7, 0, 0)).Length() < 1e-4f, $"forward turned to the right: {child.Position}");
        Assert.True((parent.PointToLocal(child.Position) - new Vector3(0, 0, 2)).Length() < 1e-4f);

        child.SetParent(null, keepWorld: true);
        Assert.True((child.Position - new Vector3(7, 0, 0)).Length() < 1e-4f);
        Assert.True((child.WorldScale - new Vector3(3)).Length() < 1e-4f);
        child.SetParent(parent, keepWorld: false);
        parent.Position = Vector3.Zero;
        Assert.True((child.Position - parent.SizeToWorld(child.LocalPosition)).Length() < 1e-4f);
    }

    [Fact]
    public void CannotBecomeItsOwnGrandchild()
    {
        var parent = New();
        var child = New(parent);
        Assert.Throws<InvalidOperationException>(() => parent.SetParent(child, true));
    }
}
