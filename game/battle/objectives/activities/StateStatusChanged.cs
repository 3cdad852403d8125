namespace Vortane.Core.Battle;

/// <summary>Reports that a status was set; the previous one may be the same.</summary>
public delegate void StateStatusChanged<in TState>(TState state, ActivityStatus prevStatus, ActivityStatus newStatus);
