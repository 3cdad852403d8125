namespace Vortane.Meta.Features.Audio.Model;

/// <param name="Volume">0 to 1; it stays while the channel is muted.</param>
public readonly record struct AudioChannelSettings(float Volume, bool IsMuted);
