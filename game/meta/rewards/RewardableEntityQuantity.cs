/*
 * Pairs an item with an amount and a chosen rarity, for content to author and for code to hand on
 * as a reward. GetAvailableRarities sets the permitted range, which the OverrideRarity setter
 * enforces by throwing and Normalise by correcting what content stored. The chosen rarity leaves
 * the object only through Entity and the conversion built on it, while RawEntity and the
 * enumerator return the item as authored.
 */
using System.Collections;

namespace Vortane.Meta.Features.Rewarding.Config;

/// <summary>
/// An amount of one item, with its rarity if it has several. Enumerated, it returns the item itself, without the
/// rarity, as often as the amount says.
/// </summary>
public sealed class RewardableEntityQuantity<T> : IEntityQuantity<IRewardable>, INormalised where T : class, IRewardable
{
    public const int MinQuantity = 1;

    [Authored] private T _entity;
    [Authored] private int _quantity = MinQuantity;
    [Authored] private EntityRarity _overrideRarity;

    public RewardableEntityQuantity(T entity)
    {
        ArgumentNullException.ThrowIfNull(entity);
        _entity = entity;
        _overrideRarity = entity.Rarity;
    }

    /// <summary>For content, which sets the fields.</summary>
    private RewardableEntityQuantity() => _entity = null!;

    public T RawEntity => _entity;

    /// <summary>
    /// An item with several rarities is replaced by a new RewardableDto at each read, because the
    /// chosen rarity belongs to this object and not to the shared item.
    /// </summary>
    public IRewardable Entity => _entity is IVariableRarityEntity
        ? new RewardableDto { Id = _entity.Id, Kind = _entity.Kind, Rarity = _overrideRarity }
        : _entity;

    public int Quantity
    {
        get => _quantity;
        set => _quantity = value >= MinQuantity ? value : throw new ArgumentException($"Quantity must be greater or equal '{MinQuantity}'");
    }

    public EntityRarity OverrideRarity
    {
        get => _overrideRarity;
        set
        {
            if (_entity is IVariableRarityEntity && GetAvailableRarities() is var available && !available.Contains(value))
                throw new ArgumentOutOfRangeException(nameof(value), value, $"Override rarity must be in range of '{string.Join(", ", available)}'");
            _overrideRarity = value;
        }
    }

    public static implicit operator RewardableEntityQuantity<T>(T entity) => new(entity);

    /// <summary>
    /// The amount goes through the Quantity setter, so one below MinQuantity throws here. The
    /// rarity starts as the item's own.
    /// </summary>
    public static implicit operator RewardableEntityQuantity<T>(EntityQuantity<T> quantity) => new(quantity.Entity) { Quantity = quantity.Quantity };

    public static implicit operator EntityQuantity<IRewardable>(RewardableEntityQuantity<T> quantity) => new(quantity.Entity, quantity.Quantity);

    /// <summary>
    /// Both ends are included: with Rarity at value 2 and MaxRarity at 4, the defined values from 2
    /// to 4 are returned, in ascending order.
    /// </summary>
    public IReadOnlyList<EntityRarity> GetAvailableRarities() => _entity switch
    {
        null => [EntityRarity.None],
        IVariableRarityEntity variable => [.. Enum.GetValues<EntityRarity>().Where(rarity => variable.Rarity <= rarity && rarity <= variable.MaxRarity)],
        _ => [_entity.Rarity],
    };

    public IEnumerator<IRewardable> GetEnumerator()
    {
        for (var i = 0; i < _quantity; i++)
            yield return _entity;
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    void INormalised.Normalise(string address)
    {
        // The list is ascending, so a rarity outside the range becomes the lowest permitted one.
        if (GetAvailableRarities() is var available && !available.Contains(_overrideRarity))
            _overrideRarity = available[0];
    }
}
