/*
 * Finds out which kind of object the ability makes and sends a command to instantiate it for the
 * target. HandleAsync tries the supported types in order; for the first that fits,
 * TrySendInstantiateCommandForType works out the position and calls the sender for that type. It
 * throws if none fits.
 */
namespace Vortane.Core.Battle.Server.Impact.Affect;

/// <summary>Requests the object that an ability makes; it exists when the call returns.</summary>
public sealed class GenerationAffectHandler(AreaRandom areaRandom, IReadOnlyObjectCommandSenderRepository commandSenderRepository)
    : AffectHandler<IEffectAffectGenerationData>
{
    private readonly GenerationPositionCalculator _positionCalculator = new(areaRandom);

    /// <summary>
    /// The || chain stops at the first success, so a template with components of several listed
    /// types yields just one command, and the order decides which.
    /// </summary>
    public override Task HandleAsync(
        IEffectAffectGenerationData data, IImpactSource source, IImpactTarget target, AffectHandlerAdditionalData additionalData,
        CancellationToken cancellationToken) =>
        TrySendInstantiateCommandForType<ITrap>(data, target, additionalData)
        || TrySendInstantiateCommandForType<TotemConfig>(data, target, additionalData)
        || TrySendInstantiateCommandForType<MineConfig>(data, target, additionalData)
        || TrySendInstantiateCommandForType<UnitEffectsAreaConfig>(data, target, additionalData)
        || TrySendInstantiateCommandForType<RocketStrikeConfig>(data, target, additionalData)
        || TrySendInstantiateCommandForType<ChainLightningConfig>(data, target, additionalData)
        || TrySendInstantiateCommandForType<IWaveSpawner>(data, target, additionalData)
        || TrySendInstantiateCommandForType<ILinkSpawner>(data, target, additionalData)
        || TrySendInstantiateCommandForType<IShield>(data, target, additionalData)
            ? Task.CompletedTask
            : throw new NotSupportedException(nameof(data.GeneratedObject));

    /// <summary>Returns a config as it is, and for a template its component with the requested type.</summary>
    private static T? ExtractTargetType<T>(object? generatedObject) where T : class => generatedObject switch
    {
        SceneObject template => template.Get<T>(),
        SceneComponent component => component.Get<T>(),
        _ => generatedObject as T,
    };

    private bool TrySendInstantiateCommandForType<T>(IEffectAffectGenerationData data, IImpactTarget target, AffectHandlerAdditionalData additionalData)
        where T : class
    {
        // A target without identity fails for every type, and so ends in the
        // NotSupportedException.
        if (!data.AllowedTypes.Contains(typeof(T)) || ExtractTargetType<T>(data.GeneratedObject) is not { } generated || target.Identity is not { } identity)
            return false;
        // Whatever T is, the object must also implement IEntity, since its entity type takes part
        // in the search for a valid point; otherwise the cast throws.
        var position = _positionCalculator.Calc(
            data.TemplateOffsetData!, target.Position, target.Rotation, additionalData.CurrentRepeatNumber, additionalData.TotalRepeatsNumber,
            ((IEntity)generated).Type);
        // Looked up by T, not by the object's runtime type, so an ITrap goes to the ITrap sender.
        commandSenderRepository.Get<T>().SendInstantiateForUnit(generated, identity, position);
        return true;
    }
}
