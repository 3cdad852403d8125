/*
 * Provides the component that the spawn and state tests put on their objects, with synchronized
 * variables, collections and remote calls. Changes, calls and lifecycle hooks end up as text in
 * Notes, and tests compare these texts between the server's soldier and a client's copy. Hooks
 * that pass through Note also invoke When afterwards, which lets a test act or throw in the middle
 * of a hook.
 */
namespace Engine.Tests;

/// <summary>A networked component that uses every feature and records what happens to it.</summary>
internal class Soldier : NetComponent
{
    public readonly List<string> Notes = [];

    private readonly SyncVar<int> _health;
    private readonly SyncVar<string?> _title;
    private readonly SyncVar<NetObject?> _target;
    private readonly SyncList<int> _wounds = [];
    private readonly SyncDictionary<string, float> _skills = [];
    private readonly SyncSet<int> _medals = [];

    public Soldier()
    {
        _health = new(OnHealth);
        // Includes Health as it is at this moment, which reveals whether health was applied before
        // the title.
        _title = new((_, title) => Notes.Add($"title {title} at health {Health}"));
        // A target that is missing or cleared is noted as 0.
        _target = new((_, target) => Notes.Add($"target {target?.NetId ?? 0}"));
        _wounds.Changed += (change, index, old, wound) => Notes.Add($"wound {change} {index}: {old} -> {wound}");
        _skills.Changed += (change, key, old, skill) => Notes.Add($"skill {change} {key}: {old} -> {skill}");
        _medals.Changed += (change, medal) => Notes.Add($"medal {change} {medal}");
    }

    /// <summary>What the hooks and calls do besides recording.</summary>
    public Action<Soldier, string>? When { get; set; }

    public int Health
    {
        get => _health.Value;
        set
        {
            // The usual pattern for classes that also need their change hook on a dedicated server.
            var old = Health;
            _health.Value = value;
            // With a client active the variable calls OnHealth itself, so calling it here too
            // would note a host's change twice. An unchanged value is not told either.
            if (old != value && !World.Network.ClientActive)
                OnHealth(old, value);
        }
    }

    public string? Title { get => _title.Value; set => _title.Value = value; }

    public NetObject? Target { get => _target.Value; set => _target.Value = value; }

    public SyncList<int> Wounds => _wounds;

    public SyncDictionary<string, float> Skills => _skills;

    public SyncSet<int> Medals => _medals;

    public void SetHealthSilently(int health) => _health.SetSilently(health);

    [Command]
    public void Order(string what)
    {
        // Where Relay returns true the method ends here and the body is not run on this side.
        if (Relay(what))
            return;
        Note($"ordered {what}");
    }

    [ClientCall]
    public void Shout(string what, int times)
    {
        if (Relay(what, times))
            return;
        Note($"shout {what} {times}");
    }

    [ClientCall(ExceptOwner = true)]
    public void Whisper()
    {
        if (Relay())
            return;
        Note("whisper");
    }

    public void DoOnServer()
    {
        // Uses Notes.Add directly, so When is not invoked for it.
        if (CheckServer())
            Notes.Add("done");
    }

    public void DoOnClient(int times)
    {
        if (CheckClient())
            Notes.Add($"done {times}");
    }

    protected override void WhenStarted() => Note("started");
    protected override void WhenServerStarts() => Note("server starts");
    protected override void WhenServerStops() => Note("server stops");
    protected override void WhenClientStarts() => Note("client starts");
    protected override void WhenClientStops() => Note("client stops");
    protected override void WhenDestroyed() => Note("destroyed");

    private void OnHealth(int old, int now) => Note($"health {old} -> {now}");

    private void Note(string what)
    {
        // Recorded before When runs, so the note survives a callback that throws.
        Notes.Add(what);
        When?.Invoke(this, what);
    }
}
