/*
 * Waits for the weapon view's shot event, notes when the shell is due, and emits one particle in
 * the first frame at or after that time.
 */
namespace Vortane.Core.Battle.Client;

/// <summary>Ejects an empty shell a moment after each shot.</summary>
public sealed class ShellEmitter : SceneComponent
{
    [Authored] private ParticleSystem _particleSystem = null!;
    [Authored, Fill(From.Own | From.Parents)] private WeaponView _weaponView = null!;

    /// <summary>Seconds.</summary>
    [Authored] private float _delay;

    /// <summary>
    /// Null while no shell is due.
    /// </summary>
    private double? _emitAt;

    protected override void WhenStarted() => _weaponView.OnShoot += Schedule;

    protected override void WhenDestroyed() => _weaponView.OnShoot -= Schedule;

    protected override void Frame()
    {
        if (_emitAt is not { } time || World.Clock.Now < time)
            return;
        // Cleared so that later frames don't emit again for the same shot.
        _emitAt = null;
        _particleSystem.Emit(1);
    }

    private void Schedule() => _emitAt = World.Clock.Now + _delay;
}
