namespace Vortane.Core.Battle.Client.FX;

/// <summary>The short effects of a battle.</summary>
public interface IFxRoster
{
    IWorldFxRoster WorldFx { get; }

    /// <summary>Numbers and words that fly up.</summary>
    IUiVfxRoster UiVfx { get; }
}
