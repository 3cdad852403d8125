namespace Vortane.Core.Battle;

/// <inheritdoc/>
public interface IMeleeWeapon : IWeapon;
