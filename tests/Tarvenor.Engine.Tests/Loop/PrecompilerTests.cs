/*
 * Checks that precompiled methods need no compiling at their first call, and that preparing them
 * runs no static initialiser.
 */
using System.Runtime;

namespace Tarvenor.Engine.Tests.Loop;

public sealed class PrecompilerTests
{
    static int s_initialized;

    /// <summary>Static constructors access the engine, which is only allowed on the main thread.</summary>
    [Fact]
    public async Task Methods_are_ready_but_no_static_constructor_has_run()
    {
        // The open List<> has no type arguments to compile for, and must not make the call fail.
        await Precompiler.Start([typeof(WithConstructor), typeof(WithField), typeof(List<>)]);
        Assert.Equal(0, s_initialized);

        long compiled = JitInfo.GetCompiledMethodCount(currentThread: true);
        int sum = new WithField().GetHashCode();
        compiled = JitInfo.GetCompiledMethodCount(currentThread: true) - compiled;
        // s_number becomes 1 and One adds 1, so the sum is 1 + 1 + 1 = 3. Had the other
        // constructor run first, it would be 4.
        Assert.Equal((3, 0), (sum, compiled));
    }

    static class WithConstructor
    {
        static WithConstructor() => s_initialized++;

        public static int One() => 1;
    }

    sealed class WithField
    {
        static readonly int s_number = ++s_initialized;

        public override int GetHashCode() => s_number + WithConstructor.One() + 1;
    }
}
