using System.Runtime;

namespace Engine.Desktop.Tests;

public class CodeAheadTests
{
    /// <summary>The runtime silently skips what it can't compile ahead.</summary>
    [Fact]
    public async Task WhatIsCalledLaterIsCompiledAlready()
    {
        new CodeAhead([typeof(CodeAheadTests).Assembly]).CompileAll();
        var before = JitInfo.GetCompiledMethodCount(currentThread: true);
        IShooter shooter = new Shooter();
        Assert.Equal(6, await shooter.Shoot([new(1, 2), new(3, 4)]));
        // Without it they are fifty. How values are compared is found out only when they are.
        Assert.InRange(JitInfo.GetCompiledMethodCount(currentThread: true) - before, 0, 15);
    }

    private interface IShooter
    {
        Task<int> Shoot(List<Shot> shots);
    }

    private readonly record struct Shot(int From, int To);

    private sealed class Shooter : IShooter
    {
        public async Task<int> Shoot(List<Shot> shots)
        {
            await Task.CompletedTask;
            var sums = shots.ToDictionary(shot => shot, shot => shot.To);
            return sums[shots[0]] + sums[shots[1]];
        }
    }
}
