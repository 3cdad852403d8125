namespace Engine.Tests;

/// <summary>A world whose container injects the notes into recorders.</summary>
public abstract class RecordedTests : IDisposable
{
    protected RecordedTests() => World.Container.Bind<List<string>>().ToInstance(Notes);

    protected World World { get; } = new();

    protected List<string> Notes { get; } = [];

    public void Dispose() => World.Dispose();

    /// <summary>A template "a" with the child "b", each with a recorder.</summary>
    private protected static SceneObject Template(Action<Recorder, Recorder>? prepare = null)
    {
        var a = SceneObject.Template("a");
        var b = SceneObject.Template("b", a);
        var onA = a.Add<Recorder>();
        var onB = b.Add<Recorder>();
        prepare?.Invoke(onA, onB);
        return a;
    }

    protected void AssertNotes(params string[] expected)
    {
        Assert.Equal(expected, Notes);
        Notes.Clear();
    }

    /// <summary>Can't be injected: the type that it asks for isn't bound.</summary>
    protected sealed class Needy : SceneComponent
    {
        [Inject]
        public void Take(IFormatProvider nobody) => _ = nobody;
    }
}
