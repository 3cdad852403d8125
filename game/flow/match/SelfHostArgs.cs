namespace Vortane.Core;

/// <summary>Both sides of a battle whose server runs in the player's own process.</summary>
public sealed class SelfHostArgs
{
    public required ClientBattleStateArgs ClientArgs { get; init; }
    public required ServerStartupArgs ServerArgs { get; init; }

    /// <summary>Whether other machines may join. It is off if the player wants to play alone.</summary>
    public bool IsOpen { get; init; }
}
