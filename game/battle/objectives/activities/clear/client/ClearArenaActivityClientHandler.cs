namespace Vortane.Core.Battle.Client.Activity;

/// <summary>There is nothing to see in the battle.</summary>
public sealed class ClearArenaActivityClientHandler(ClearArenaTaskSceneData taskSceneData) : ActivityClientHandler<ClearArenaTaskSceneData>(taskSceneData);
