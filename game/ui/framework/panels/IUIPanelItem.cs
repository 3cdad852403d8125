/*
 * Combines IUIObject and ISceneObject, adding no members of its own.
 */
namespace Vortane.Core.UI;

public interface IUIPanelItem : IUIObject, ISceneObject;
