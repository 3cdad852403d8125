namespace Vortane.Core.Battle.Client.Vibration;

/// <summary>The player's hero has hit a target with a weapon.</summary>
public readonly record struct OutcomingDamageEvent(IWeapon Weapon);
