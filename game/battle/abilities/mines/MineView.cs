/*
 * Adds nothing to ModelOrRuinView but a type for mines.
 */
namespace Vortane.Core.Battle.Shared;

public sealed class MineView : ModelOrRuinView;
