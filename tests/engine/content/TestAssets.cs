namespace Engine.Tests;

public enum TestKind
{
    Plain,
    Boss,
}

[Flags]
public enum TestPlaces
{
    Land = 1,
    Sea = 2,
    Air = 4,
}

public readonly record struct TestRange([field: Authored] float Min, [field: Authored] float Max);

public abstract class TestBonus;

public sealed class TestHealing : TestBonus
{
    [Authored] private int _points;

    public int Points => _points;
}

public sealed class TestUnit : Asset
{
    [Authored] public float Health = 1;
    [Authored] public TestKind Kind;
    [Authored] public TestPlaces Places;
    [Authored] public Color Color;
    [Authored] public Vector3 Size;
    [Authored] public TestRange Range;
    [Authored] public TestRange Slow;
    [Authored] public TestUnit? Rival;
    [Authored] public SceneObject? Body;
    [Authored] public MeshRenderer? Renderer;
    [Authored] public TestBonus? Bonus;
    [Authored] public Dictionary<TestKind, int> Counts = [];
    [Authored] public Curve? Rise;
    [Authored] public AssetRef<TestUnit>? Later;
}

public sealed class TestLimbs : SceneComponent
{
    [Authored] public SceneObject Hand = null!;
    [Authored] public MeshRenderer Renderer = null!;
}
