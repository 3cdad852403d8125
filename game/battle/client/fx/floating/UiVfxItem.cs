namespace Vortane.Core.Battle.Client.FX;

/// <summary>A picture that says it all.</summary>
public sealed class UiVfxItem : AnimationFx;
