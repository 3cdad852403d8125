/*
 * Adds a material layer to the unit's renderers after a delay and changes its colour from the
 * first to the last within a second. Init starts this only for an active object, and the layer is
 * removed when the component is destroyed.
 */
namespace Vortane.Core.Battle.Client;

/// <summary>Turns a burning unit black, except one that takes little damage from fire.</summary>
public sealed class BurnMaterialViewVFX : UnitViewVFX
{
    private const float LeastFireMultiplier = 0.3f;

    [Authored] private Material _bodyMaterial = null!;
    [Authored] private Color _beginColor;
    [Authored] private Color _endColor;
    [Authored] private float _delay = 2;

    private readonly MaterialLayer _layer = new();

    public override void Init(UnitEffectState? unitEffectState, BattleUnitView unitView)
    {
        base.Init(unitEffectState, unitView);
        // Without a unit config the multiplier is null and the comparison false, so the unit keeps
        // its look, as it does at exactly 0.3.
        if (SceneObject.ActiveInScene && unitView.UnitConfig?.GetDamageMultiplier(DamageType.Fire) > LeastFireMultiplier)
            this.Run(Burn);
    }

    protected override void WhenDestroyed() => _layer.Remove();

    private async Task Burn(CancellationToken token)
    {
        await Wait.Seconds(_delay, token);
        _layer.Add(UnitView.Renderers, _bodyMaterial);
        foreach (var material in _layer.Materials)
            material.SetOffset(new Vector2(World.Sparks.Range(0f, 1f), World.Sparks.Range(0f, 1f)));
        // The fade lasts one second, so the time passed serves directly as the share between the
        // colours.
        for (var passed = 0f; passed < 1; passed += World.Clock.Delta)
        {
            var color = Color.Lerp(_beginColor, _endColor, passed);
            foreach (var material in _layer.Materials)
                material.SetColor(Material.BaseColor, color);
            await Wait.NextFrame(token);
        }
    }
}
