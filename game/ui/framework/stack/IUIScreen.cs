namespace Vortane.Core.UI;

/// <summary>A full view that the screen stack holds.</summary>
public interface IUIScreen : ISceneObject;
