namespace Vortane.Core.UI.Battle;

/// <summary>What the battle's interface is there for at the moment.</summary>
internal enum BattleUIMode
{
    /// <summary>The player's hero is not here yet.</summary>
    Waiting,
    Gameplay,

    /// <summary>All have fallen, and the player may go on.</summary>
    ReviveOffer,

    /// <summary>The last one: nothing leads out of it.</summary>
    Finished,
}
