namespace Vortane.Infrastructure.Services.Ads;

/// <summary>One advertisement that was seen.</summary>
/// <param name="Revenue">In US dollars, if the network tells it.</param>
/// <param name="Unit">The format, in the network's own word.</param>
public sealed record AdImpressionData(double? Revenue, string Network, string Placement, string Unit);
