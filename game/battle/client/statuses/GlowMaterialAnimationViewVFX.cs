/*
 * Lays an extra material over the unit's renderers and animates its gradient frame by frame. Init
 * adds the layer and starts Show, and Dispose starts Hide, which ends in Remove. Destroying the
 * object calls WhenDestroyed, which takes the material off the renderers again.
 */
namespace Vortane.Core.Battle.Client;

/// <summary>Makes the whole unit glow, and fade again.</summary>
public sealed class GlowMaterialAnimationViewVFX : UnitViewVFX
{
    /// <summary>How much the gradient value of the material grows in a second.</summary>
    private const float MaterialAnimationSpeed = 3;

    [Authored] private Material _material = null!;
    [Authored] private float _targetGradient = 1;

    private readonly MaterialLayer _layer = new();
    private float _gradient;

    public override void Init(UnitEffectState? unitEffectState, BattleUnitView unitView)
    {
        base.Init(unitEffectState, unitView);
        _layer.Add(unitView.Renderers, _material);
        SceneObject.StopRoutines();
        if (SceneObject.ActiveInScene)
            this.Run(Show);
    }

    public override void Dispose()
    {
        // Stops a Show that is still running, or both routines would change the gradient. Hide
        // starts from the value reached, so a short effect fades from a partial glow.
        SceneObject.StopRoutines();
        if (SceneObject.ActiveInScene)
            this.Run(Hide);
        else
            Remove();
    }

    protected override void WhenDestroyed() => _layer.Remove();

    private async Task Show(CancellationToken token)
    {
        while (_gradient < _targetGradient)
            await Change(World.Clock.Delta, token);
    }

    private async Task Hide(CancellationToken token)
    {
        while (_gradient > 0)
            await Change(-World.Clock.Delta, token);
        Remove();
    }

    private ValueTask Change(float seconds, CancellationToken token)
    {
        // With the default target of 1, the glow takes about a third of a second.
        _gradient += seconds * MaterialAnimationSpeed;
        foreach (var material in _layer.Materials)
            material.SetFloat(Material.Gradient, _gradient);
        return Wait.NextFrame(token);
    }
}
