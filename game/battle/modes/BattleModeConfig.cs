namespace Vortane.Core.Features.Mode.Shared;

/// <summary>A mission's settings for its mode. The type of the config decides which mode that is.</summary>
public abstract class BattleModeConfig : Asset;
