namespace Vortane.Core.Features.Mode.Shared;

/// <summary>What a mission says about the way it is played. The kind of config decides which mode that is.</summary>
public abstract class BattleModeConfig : Asset;
