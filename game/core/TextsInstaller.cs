namespace Vortane.Infrastructure;

/// <summary>Gives the interface its words.</summary>
public sealed class TextsInstaller : SceneInstaller
{
    [Authored] private TextSource _texts = null!;

    public override void Install(Container container) => World.Texts.Source = _texts;
}
