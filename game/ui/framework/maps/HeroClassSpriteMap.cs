/*
 * Sprites by hero class; classes that content leaves out hold null.
 */
namespace Vortane.Core.UI;

public sealed class HeroClassSpriteMap : EnumMap<HeroClass, Sprite?>;
