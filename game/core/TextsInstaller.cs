namespace Vortane.Infrastructure;

/// <summary>Sets the texts of the interface.</summary>
public sealed class TextsInstaller : SceneInstaller
{
    [Authored] private TextSource _texts = null!;

    public override void Install(Container container) => World.Texts.Source = _texts;
}
