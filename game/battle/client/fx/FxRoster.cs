/*
 * Holds the world effects and the interface effects together, so callers need one dependency.
 */
namespace Vortane.Core.Battle.Client.FX;

/// <inheritdoc cref="IFxRoster"/>
public sealed class FxRoster(IWorldFxRoster worldFx, IUiVfxRoster uiVfx) : IFxRoster
{
    public IWorldFxRoster WorldFx { get; } = worldFx;

    public IUiVfxRoster UiVfx { get; } = uiVfx;
}
