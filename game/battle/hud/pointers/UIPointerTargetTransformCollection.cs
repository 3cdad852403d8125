namespace Vortane.Core.Features.Pointing;

/// <summary>The pointers by what they lead to.</summary>
public sealed class UIPointerTargetTransformCollection : ObjectBaseCollection<Transform, UIPointerBase>;
