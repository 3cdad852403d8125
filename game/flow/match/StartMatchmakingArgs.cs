namespace Vortane.Core;

/// <param name="ForceSingleplayer">Plays in the player's own process, whatever the mission.</param>
public readonly record struct StartMatchmakingArgs(IMissionConfig Mission, bool ForceSingleplayer);
