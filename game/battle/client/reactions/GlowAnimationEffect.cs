/*
 * Plays particles and animates two values of one material when an effect of the trigger type is
 * added to the unit. Init picks the material and listens to the unit's effects; OnEffectAdded
 * starts Glow, which writes both curves frame by frame and then resets the material. A running
 * glow is stopped before a new one starts, because both would write the same values.
 */
namespace Vortane.Core.Battle.Client.Unit;

/// <summary>Makes a unit glow for a moment when it gets a certain effect.</summary>
public sealed class GlowAnimationEffect : UnitNetworkComponent
{
    [Authored] private UnitEffectTypes _triggerEffectType = UnitEffectTypes.PiercingBullets;

    // Values over the time in seconds.
    [Authored] private Curve _powerAnimation = new();
    [Authored] private Curve _gradAnimation = new();

    [Authored] private Renderer _renderer = null!;
    [Authored] private int _targetMaterialIndex;
    [Authored] private ParticleSystem _particleSystem = null!;

    private Material? _material;
    private Routine? _materialRoutine;

    public override void Init(BattleUnitView unitView, AudioService? audioService)
    {
        base.Init(unitView, audioService);
        _material = _renderer.Materials[_targetMaterialIndex];
        ResetMaterial();
        var effects = Unit!.UnitNetworkEffects;
        Subscriptions.Add<Action<UnitEffectState>>(OnEffectAdded, on => effects.OnAdd += on, off => effects.OnAdd -= off);
    }

    public override void Deinit()
    {
        base.Deinit();
        // A stopped glow doesn't get to its own reset, so the material is reset here as well.
        _materialRoutine?.Stop();
        ResetMaterial();
    }

    private void OnEffectAdded(UnitEffectState state)
    {
        if (state.Config?.Type != _triggerEffectType)
            return;
        _particleSystem.Play();
        _materialRoutine?.Stop();
        _materialRoutine = this.Run(Glow);
    }

    private async Task Glow(CancellationToken token)
    {
        // The longer curve sets the length, so neither is cut off: with ends at 0.5 and 0.8
        // seconds, the glow lasts 0.8.
        var duration = Math.Max(_gradAnimation.EndTime, _powerAnimation.EndTime);
        for (var passed = 0f; passed < duration; passed += World.Clock.Delta)
        {
            _material!.SetFloat(Material.Power, _powerAnimation.At(passed));
            _material.SetFloat(Material.Gradient, _gradAnimation.At(passed));
            await Wait.NextFrame(token);
        }

        ResetMaterial();
    }

    private void ResetMaterial()
    {
        _material?.SetFloat(Material.Power, 0);
        _material?.SetFloat(Material.Gradient, -1);
    }
}
