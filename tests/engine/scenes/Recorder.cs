/*
 * Writes "name hook" into a list as each lifecycle hook runs, then calls the delegate that a test
 * may have set for it. Injection replaces the recorder's own list with the shared one, so that the
 * order across objects can be compared.
 */
namespace Engine.Tests;

/// <summary>Records each of its hooks, with the name of its object.</summary>
internal sealed class Recorder : SceneComponent
{
    [Authored] public SceneObject? Other;
    [Authored] public Recorder[] Friends = [];
    [Authored] public int Number;
    [Authored] public Diary? Private;
    public event Action? Happened;
    /// <summary>
    /// Not null before injection, so earlier hooks can note too; their notes stay in this first
    /// list.
    /// </summary>
    public List<string> Notes = [];
    public Action<Recorder>? Created, Disabled, Destroyed, InFrame;

    public bool HasListeners => Happened is not null;

    [Inject]
    public void Take(List<string> notes) => (Notes = notes).Add($"{SceneObject.Name} injected");

    protected override void WhenCreated() => Note("created", Created);
    protected override void WhenEnabled() => Note("enabled");
    protected override void WhenStarted() => Note("started");
    protected override void WhenDisabled() => Note("disabled", Disabled);
    protected override void WhenDestroyed() => Note("destroyed", Destroyed);
    /// <summary>
    /// Leaves no note, unlike the other hooks.
    /// </summary>
    protected override void Frame() => InFrame?.Invoke(this);

    /// <summary>An authored record whose only state doesn't come from content.</summary>
    public sealed class Diary
    {
        public int Pages;
    }

    private void Note(string hook, Action<Recorder>? then = null)
    {
        // Noted first, so whatever the callback sets off comes after it.
        Notes.Add($"{SceneObject.Name} {hook}");
        then?.Invoke(this);
    }
}
