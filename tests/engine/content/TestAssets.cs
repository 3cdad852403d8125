/*
 * Declares the enums, assets and components that tests fill from JSON, with fields of many shapes:
 * numbers, flags, links, lists, generic and nested types. TestLadder, its levels and TestRack work
 * on their loaded values in Normalise and may refuse them by throwing, while TestDoor records the
 * calls it gets in Heard.
 */
namespace Engine.Tests;

public enum TestKind
{
    Plain,
    Boss,
}

/// <summary>
/// Powers of two can be combined, so Land and Air together are 5.
/// </summary>
[Flags]
public enum TestPlaces
{
    Land = 1,
    Sea = 2,
    Air = 4,
}

/// <summary>
/// The target "field:" puts the attribute on the backing field; without it, it would belong to the
/// constructor's parameter.
/// </summary>
public readonly record struct TestRange([field: Authored] float Min, [field: Authored] float Max);

public interface ITestTarget;

public abstract class TestBonus
{
    public sealed class TestTwin : TestBonus;
}

public sealed class TestHealing : TestBonus
{
    [Authored] public int Points;

    /// <summary>
    /// Hides the TestTwin inherited from TestBonus, so two different bonuses share one simple name.
    /// </summary>
    public new sealed class TestTwin : TestBonus;
}

public sealed class TestPrize<T> : TestBonus
{
    [Authored] public T? Thing;
    [Authored] public int Count = 1;
}

public sealed class TestUnit : Asset, ITestTarget
{
    [Authored] public float Health = 1;
    [Authored] public TestKind Kind;
    [Authored] public TestPlaces Places;
    [Authored] public Color Color;
    [Authored] public Vector3 Size;
    [Authored] public TimeSpan Rest;
    [Authored] public LayerMask Layers;
    [Authored] public TestRange Range;
    [Authored] public TestRange Slow;
    [Authored] public TestUnit? Rival;
    [Authored] public SceneObject? Body;
    [Authored] public MeshRenderer? Renderer;
    [Authored] public ITestTarget? Target;
    [Authored] public TestBonus? Bonus;
    [Authored] public TestBonus? Other;
    [Authored] public Dictionary<TestKind, int> Counts = [];
    [Authored] public Curve? Rise;
    [Authored] public Ease Way;
    [Authored] public AssetRef<TestUnit>? Later;
}

/// <summary>Numbers its levels and needs a chief.</summary>
public sealed class TestLadder : Asset, INormalised
{
    [Authored] public TestUnit Chief = null!;
    [Authored] public List<Level> Levels = [];
    [Authored] public TestUnit[] Units = [];
    [Authored] public TestLadder? Below;

    public int Height;

    /// <summary>
    /// Numbers follow the order of the list and overwrite authored ones. The height is one more
    /// than that of the ladder below, or 1 without one, so the ladder below must be normalised
    /// first.
    /// </summary>
    public void Normalise(string address)
    {
        for (var i = 0; i < Levels.Count; i++)
            Levels[i].Number = i;
        Height = 1 + (Below?.Height ?? 0);
        // Three levels pass and a fourth throws.
        if (Levels.Count > 3)
            throw new InvalidOperationException("More than three levels can't be shown.");
    }

    public sealed class Level : INormalised
    {
        [Authored] public int Number;
        [Authored] public string Title = null!;
        [Authored] public TestUnit Prize = null!;

        /// <summary>
        /// Replaces a missing title but keeps an empty one. Without a prize the title is the
        /// address and a space.
        /// </summary>
        public void Normalise(string address) => Title ??= $"{address} {Prize?.Name}";
    }
}

/// <summary>Needs a place for each of its children.</summary>
public sealed class TestRack : SceneComponent, INormalised
{
    [Authored] public int Places;

    public void Normalise(string address)
    {
        // As many children as places is still fine. Places is 0 unless set, so a rack with a child
        // needs it.
        if (SceneObject.Children.Count > Places)
            throw new InvalidOperationException($"{SceneObject.Children.Count} things for {Places} places.");
    }
}

public sealed class TestLimbs : SceneComponent, ITestTarget
{
    [Authored] public SceneObject Hand = null!;
    [Authored] public MeshRenderer Renderer = null!;
}

public sealed class TestDoor : SceneComponent
{
    [Authored] public SceneEvent Opened = new();
    [Authored] public SceneEvent<int> Knocked = new();
    [Authored, Fill(From.Own | From.Children)] public MeshRenderer Renderer = null!;
    [Authored, Fill(From.Children, inactive: true)] public MeshRenderer[] All = null!;
    [Authored, Fill(From.Parents)] public TestDoor? Outer;

    public string Heard = "";

    /// <summary>
    /// Appends the number as text, so 3 after "open" gives "open3".
    /// </summary>
    [Callable] private void Hear(int times) => Heard += times;

    [Callable] private void Say(string text) => Heard += text;

    [Callable] private void Shut() => Heard += "shut";

    /// <summary>
    /// Public but not marked Callable, the reverse of the private methods above.
    /// </summary>
    public void Burn() => Heard += "burnt";
}
