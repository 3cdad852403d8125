/*
 * Contracts for creating a TResult on demand from up to four arguments; a factory of a derived
 * class can serve where one of its base class is wanted.
 */
namespace Corestone.Runtime;

public interface IFactory<out TResult>
{
    TResult Create();
}

public interface IFactory<in T1, out TResult>
{
    TResult Create(T1 arg1);
}

public interface IFactory<in T1, in T2, out TResult>
{
    TResult Create(T1 arg1, T2 arg2);
}

public interface IFactory<in T1, in T2, in T3, out TResult>
{
    TResult Create(T1 arg1, T2 arg2, T3 arg3);
}

public interface IFactory<in T1, in T2, in T3, in T4, out TResult>
{
    TResult Create(T1 arg1, T2 arg2, T3 arg3, T4 arg4);
}
