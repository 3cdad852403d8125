namespace Vortane.Core.UI;

/// <summary>There is always a battle to be fought.</summary>
public sealed class PlayButtonGleam : UIButtonStrokeEffectController
{
    protected override void Tick() => Effect.Run();
}
