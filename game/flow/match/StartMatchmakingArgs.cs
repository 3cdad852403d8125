namespace Vortane.Core;

/// <param name="ForceSingleplayer">Plays in the player's own process, whatever the mission.</param>
/// <param name="IsOpen">Lets other machines into a battle that is played in this process.</param>
public readonly record struct StartMatchmakingArgs(IMissionConfig Mission, bool ForceSingleplayer, bool IsOpen = false);
