/*
 * Creates a capsule here on the server and keeps the list in the state in step with it. Spawn gets
 * the capsule from the mediator, subscribes to its collection and its release, and records it;
 * whichever comes first leads to Release, which takes it off the list. Injection must come before
 * Spawn, as it builds the source that is passed on.
 */
namespace Vortane.Core;

/// <summary>A place where a capsule lies when the battle begins. It is not replaced.</summary>
public sealed class EnergyCapsuleSpawnPoint : SceneComponent
{
    [Authored, Fill(From.Own)] private EnergyCapsuleSpawnPointState _state = null!;
    [Authored] private bool _autoSpawnOnStart;
    [Authored] private EnergyCapsuleConfig _config = null!;

    private ILogger<EnergyCapsuleSpawnPoint> _logger = null!;
    private IEnergyCapsuleSource _capsuleSource = null!;

    // Resolved later, because the scene is injected before the server's side is bound.
    private Container _battle = null!;

    [Inject]
    public void ComponentConstructor(ILogger<EnergyCapsuleSpawnPoint> logger, Container battle)
    {
        (_logger, _battle) = (logger, battle);
        _capsuleSource = new EnergyCapsuleSourceDTO(Transform, _state.NetObject, _config);
    }

    /// <summary>On the server.</summary>
    [Callable]
    public void Spawn()
    {
        if (!SideGuards.CheckServer(this))
            return;
        var capsule = _battle.Resolve<EnergyCapsuleMediator>().CreateCapsule(_capsuleSource);
        _logger.LogInfo("Spawned");
        // The config's chance applies here too: with a DropChance of 30, about 70 of 100 calls end
        // at this point.
        if (capsule is null)
            return;
        capsule.Collected += OnCollected;
        capsule.ReadyForRelease += OnReadyForRelease;
        _state.AddSpawnedCapsule(capsule);
        _logger.LogInfo("Capsule Initialized");
    }

    protected override void WhenStarted()
    {
        if (_autoSpawnOnStart && _state.IsServer)
            Spawn();
    }

    private void OnCollected(IServerEnergyCapsule capsule) => Release(capsule);

    private void OnReadyForRelease(IAutoReleased released) => Release((IServerEnergyCapsule)released);

    private void Release(IServerEnergyCapsule capsule)
    {
        // A collected capsule is still released later, so both handlers go now; otherwise Release
        // would run twice for it.
        capsule.Collected -= OnCollected;
        capsule.ReadyForRelease -= OnReadyForRelease;
        _state.RemoveSpawnedCapsule(capsule);
        _logger.LogInfo("Capsule Deinitialized");
    }
}
