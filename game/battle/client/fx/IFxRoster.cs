namespace Vortane.Core.Battle.Client.FX;

/// <summary>The short effects of a battle.</summary>
public interface IFxRoster
{
    IWorldFxRoster WorldFx { get; }

    /// <summary>Floating numbers and words.</summary>
    IUiVfxRoster UiVfx { get; }
}
