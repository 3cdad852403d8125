namespace Vortane.Core.Battle.Client.Activity;

/// <summary>This task shows nothing in the battle.</summary>
public sealed class ClearArenaActivityClientHandler(ClearArenaTaskSceneData taskSceneData) : ActivityClientHandler<ClearArenaTaskSceneData>(taskSceneData);
