namespace Vortane.Core.Battle.Client.Vibration;

/// <summary>The player's hero has hit somebody with her weapon.</summary>
public readonly record struct OutcomingDamageEvent(IWeapon Weapon);
