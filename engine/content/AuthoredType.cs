using System.Collections;
using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// The authored fields of a type, those of its base class first. Reading, checking and copying all use this list.
/// </summary>
public sealed class AuthoredType
{
    /// <summary>Compiling takes as long as hundreds of copies, and most types, such as those of screens, are copied only once or twice.</summary>
    private const int CopiesBeforeCompiling = 20;

    private static readonly ConcurrentDictionary<Type, AuthoredType> Plans = new();
    private readonly bool _canCompile;
    private int _copies;
    private Task<Action<object, object, CopyMap>>? _copy;

    private AuthoredType(Type type)
    {
        if (type.IsValueType && type.IsAssignableTo(typeof(INormalised)))
            throw new InvalidOperationException($"{type.Spoken()} can't be an {nameof(INormalised)}, because only a copy of a struct would change. Make it a class.");
        Type = type;
        Fields = FieldsOf(type);
        Inspected = [.. Fields.Where(field => field.IsRequired || field.AreItemsRequired || field.HoldsRecords)];
        Filled = [.. Fields.Where(field => field.Fill is not null)];
        // Compiled code can neither write into a boxed value nor to a readonly field.
        _canCompile = !type.IsValueType && !Fields.Any(field => field.Field.IsInitOnly);
    }

    public Type Type { get; }

    public IReadOnlyList<AuthoredField> Fields { get; }

    /// <summary>The fields in which something required can be missing, directly or in the records that they contain.</summary>
    internal AuthoredField[] Inspected { get; }

    /// <summary>The fields marked with <see cref="FillAttribute"/>.</summary>
    internal AuthoredField[] Filled { get; }

    /// <summary>The code that copies this type has been compiled.</summary>
    internal bool IsCompiled => _copy is { IsCompleted: true };

    public static AuthoredType Of(Type type) => Plans.GetOrAdd(type, static type => new(type));

    /// <summary>The index of the field with this key, or -1.</summary>
    /// <param name="guess">The index to try first: most files keep the order of the fields.</param>
    // The runtime would optimise this code only after all content has been read. So this method and four others of the
    // reading are optimised from the start; that takes a third off the first reading.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal int Find(ReadOnlySpan<byte> key, int guess)
    {
        for (var i = 0; i < Fields.Count; i++)
        {
            var at = guess + i < Fields.Count ? guess + i : guess + i - Fields.Count;
            if (key.SequenceEqual(Fields[at].KeyBytes))
                return at;
        }

        return -1;
    }

    public object New()
    {
        try
        {
            return Activator.CreateInstance(Type, nonPublic: true)!;
        }
        catch (MissingMethodException)
        {
            throw new InvalidOperationException($"{Type.Spoken()} is filled by content and needs a constructor without arguments.");
        }
    }

    /// <summary>Copies all authored values from one object to another of the same type.</summary>
    public void Copy(object from, object to, CopyMap map)
    {
        if (IsCompiled)
        {
            _copy!.GetAwaiter().GetResult()(from, to, map);
            return;
        }

        // On another thread, for the first wave of robots brings dozens of types to this point within one frame.
        if (_canCompile && Interlocked.Increment(ref _copies) == CopiesBeforeCompiling)
            _copy = Task.Run(CompileCopy);
        CopyFields(from, to, map);
    }

    private static List<AuthoredField> FieldsOf(Type type)
    {
        var fields = new List<AuthoredField>();
        for (var level = type; level is not null && level != typeof(object); level = level.BaseType)
        {
            var own = level.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .Where(field => field.IsDefined(typeof(AuthoredAttribute)))
                .OrderBy(field => field.MetadataToken)
                .Select(field => new AuthoredField(field));
            fields.InsertRange(0, own);
        }

        var twice = fields.GroupBy(field => field.Key).FirstOrDefault(group => group.Count() > 1);
        if (twice is not null)
            throw new InvalidOperationException($"{type.Name} has two authored fields called '{twice.Key}' in content: {string.Join(", ", twice)}. Rename one.");
        var isNamed = type.IsAssignableTo(typeof(Asset)) || type.IsAssignableTo(typeof(SceneComponent));
        if (isNamed && fields.Find(field => field.Key is "type" or "on") is { } taken)
            throw new InvalidOperationException($"{taken} can't be called '{taken.Key}' in content, where this key is reserved for the class or for switching it on. Give it another name there: [Authored(\"…\")].");
        return fields;
    }

    private Action<object, object, CopyMap> CompileCopy()
    {
        var from = Expression.Parameter(typeof(object));
        var to = Expression.Parameter(typeof(object));
        var map = Expression.Parameter(typeof(CopyMap));
        var source = Expression.Variable(Type);
        var target = Expression.Variable(Type);
        var steps = new List<Expression>
        {
            Expression.Assign(source, Expression.Convert(from, Type)),
            Expression.Assign(target, Expression.Convert(to, Type)),
        };
        foreach (var field in Fields)
        {
            var read = Expression.Field(source, field.Field);
            steps.Add(Expression.Assign(Expression.Field(target, field.Field), CopyValue(read, field, map)));
        }

        steps.Add(Expression.Empty());
        return Expression.Lambda<Action<object, object, CopyMap>>(Expression.Block([source, target], steps), from, to, map).Compile();
    }

    private static Expression CopyValue(Expression read, AuthoredField field, ParameterExpression map)
    {
        if (field.IsPlain)
            return read;
        var type = field.Type;
        if (type.IsAssignableTo(typeof(ISceneThing)))
            return Expression.Call(map, nameof(CopyMap.Redirect), [type], read);
        var element = type.IsSZArray ? type.GetElementType()
            : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0]
            : null;
        if (element is not null && IsPlain(element))
            return Expression.Call(map, nameof(CopyMap.CopyPlain), [element], read);
        return Expression.Convert(Expression.Call(map, nameof(CopyMap.Copy), null, Expression.Convert(read, typeof(object))), type);
    }

    /// <summary>Whether a copy can share values of this type.</summary>
    internal static bool IsPlain(Type type)
    {
        if (type.IsPrimitive || type.IsEnum || type == typeof(string) || type.IsAssignableTo(typeof(Asset)) || type.IsAssignableTo(typeof(Delegate)))
            return true;
        return type.IsValueType && !type.IsAssignableTo(typeof(ICopiesItself))
            && type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).All(field => IsPlain(field.FieldType));
    }

    internal static bool MayHoldRecords(Type type)
    {
        if (type.IsSZArray)
            return MayHoldRecords(type.GetElementType()!);
        if (type.IsGenericType && type.IsAssignableTo(typeof(IEnumerable)))
            return type.GetGenericArguments().Any(MayHoldRecords);
        return !IsPlain(type) && !type.IsAssignableTo(typeof(ISceneThing)) && !type.IsAssignableTo(typeof(ICopiesItself));
    }

    private void CopyFields(object from, object to, CopyMap map)
    {
        foreach (var field in Fields)
            field.Set(to, field.IsPlain ? field.Get(from) : map.Copy(field.Get(from)));
    }
}
