namespace Vortane.Core.Features.Mode.Shared;

/// <summary>How many seconds a battle waits for its players.</summary>
public sealed class PlayersMatchmakingDuration
{
    [Authored] private float _singleplayerDuration = 5;
    [Authored] private float _multiplayerDuration = 10;

    public float GetDuration(bool isSingleplayer) => isSingleplayer ? _singleplayerDuration : _multiplayerDuration;
}
