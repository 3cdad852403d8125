namespace Vortane.Core.UI.Battle;

/// <summary>The modes of the battle's interface.</summary>
internal enum BattleUIMode
{
    /// <summary>The player's hero does not exist yet.</summary>
    Waiting,
    Gameplay,

    /// <summary>All heroes have fallen, and the player is offered a revive.</summary>
    ReviveOffer,

    /// <summary>The last mode: it can't be left.</summary>
    Finished,
}
