namespace Vortane.Core.Battle.Client.Vibration;

/// <summary>The player's hero has been hurt.</summary>
public readonly record struct IncomingDamageEvent(DamageType Type, float DamageValue);
