namespace Vortane.Core.UI;

/// <summary>Turns the hero in the menu's background as the finger drags.</summary>
public sealed class MenuHeroTurner : SceneComponent
{
    [Authored, Fill(From.Own)] private DragArea _dragArea = null!;

    protected override void WhenCreated() =>
        _dragArea.PointerDragEvent.Add(way => World.Scenes.First<CharacterSelectionView>()?.RotateHero(way.X));
}
