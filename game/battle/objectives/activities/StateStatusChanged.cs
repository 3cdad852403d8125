namespace Vortane.Core.Battle;

/// <summary>Tells of a status that was set; the previous one may be the same.</summary>
public delegate void StateStatusChanged<in TState>(TState state, ActivityStatus prevStatus, ActivityStatus newStatus);
