namespace Vortane.Core.Battle.Client.Vibration;

/// <summary>The player has used one of the buttons for dodging, reloading and abilities.</summary>
public readonly record struct InputButtonClickedEvent;
