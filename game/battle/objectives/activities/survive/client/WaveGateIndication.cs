/*
 * Announces a wave at a gate in three places: a pointer, a countdown at the gate and a countdown
 * in the bar panel. Both countdowns come from pools. The one at the gate is left to its
 * self-releasing pool, while the one in the panel is kept in _gateUIIndicators until
 * StopIndication or a new start for the same gate.
 */
namespace Vortane.Core.Battle.Client.Activity;

/// <inheritdoc/>
public sealed class WaveGateIndication : IWaveGateIndication
{
    private readonly UIPointerFacade _pointerFacade;
    private readonly IUIBarPanel<IUIBarPanelItem> _barPanel;
    private readonly SurviveArenaActivityViewConfig _viewConfig;
    private readonly NativePoolConfig _indicatorPoolConfig;
    private readonly AutoReleasingScenePool<WaveTimeIndicator> _indicatorPool;
    private readonly ScenePool<UIWaveTimeIndicator> _uiIndicatorPool;
    private readonly Dictionary<WaveGate, UIWaveTimeIndicator> _gateUIIndicators = [];
    private bool _isDisposed;

    public WaveGateIndication(UIPointerFacade pointerFacade, IUIBarPanel<IUIBarPanelItem> barPanel, SurviveArenaActivityViewConfig viewConfig)
    {
        (_pointerFacade, _barPanel, _viewConfig) = (pointerFacade, barPanel, viewConfig);
        _indicatorPoolConfig = new(viewConfig.IndicatorPoolInitialCount, viewConfig.IndicatorPoolMaxCount, nameof(WaveGateIndication));
        _indicatorPool = new(new TemplateInstanceProvider<WaveTimeIndicator>(viewConfig.TimeIndicatorTemplate), _indicatorPoolConfig);
        _uiIndicatorPool = new(new TemplateInstanceProvider<UIWaveTimeIndicator>(viewConfig.UITimeIndicatorTemplate), _indicatorPoolConfig);
    }

    public void StartIndication(WaveGate gate, TimeSpan time)
    {
        // A gate may start again while its last countdown is still in the panel. Without this, the
        // Add below would throw on the existing key.
        RemoveFromPanel(gate);
        _pointerFacade.CreatePointer(gate.PointerTransform, new UIPointerData { Icon = _viewConfig.PointerIcon, Color = _viewConfig.PointerBackgroundColor });

        var indicator = _indicatorPool.Get();
        // The local transform is reset after this, because a pooled indicator may still carry
        // values from its last use.
        indicator.SceneObject.SetParent(gate.IndicatorTransform.SceneObject, keepWorld: false);
        (indicator.Transform.LocalScale, indicator.Transform.LocalPosition, indicator.Transform.LocalRotation) = (Vector3.One, Vector3.Zero, Quaternion.Identity);
        indicator.Indicate(time);

        var uiIndicator = _uiIndicatorPool.Get();
        _barPanel.Add(uiIndicator);
        _gateUIIndicators.Add(gate, uiIndicator);
        uiIndicator.Indicate(time);
    }

    /// <summary>The countdown at the gate itself disappears when it is over.</summary>
    public void StopIndication(WaveGate gate)
    {
        _pointerFacade.RemovePointer(gate.PointerTransform);
        RemoveFromPanel(gate);
    }

    public void Dispose()
    {
        ThrowHelper.ThrowIfDisposed(_isDisposed, this);
        _indicatorPool.Dispose();
        _uiIndicatorPool.Dispose();
        // Shared by both pools, so it is disposed after them.
        _indicatorPoolConfig.Dispose();
        _isDisposed = true;
    }

    private void RemoveFromPanel(WaveGate gate)
    {
        // The gate is forgotten at once, but the indicator returns to the pool only in the panel's
        // callback, so that it is not handed out again while the panel still uses it. A gate
        // without a countdown is ignored.
        if (_gateUIIndicators.Remove(gate, out var indicator))
            _barPanel.Remove(indicator, () => _uiIndicatorPool.Release(indicator));
    }
}
