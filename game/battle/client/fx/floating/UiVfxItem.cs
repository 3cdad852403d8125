namespace Vortane.Core.Battle.Client.FX;

/// <summary>A picture without text.</summary>
public sealed class UiVfxItem : AnimationFx;
