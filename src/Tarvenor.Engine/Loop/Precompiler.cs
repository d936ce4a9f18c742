using System.Reflection;
using System.Runtime.CompilerServices;

namespace Tarvenor.Engine;

/// <summary>Compiles methods on a background thread, because a frame that uses hundreds of them for the first time would take too long.
/// It does not run any code of the types, not even static constructors.</summary>
public static class Precompiler
{
    const BindingFlags OWN = BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    /// <summary>The program can quit before it has finished.</summary>
    public static Task Start(IEnumerable<Type> types) => Task.Factory.StartNew(() =>
    {
        Thread.CurrentThread.Priority = ThreadPriority.Lowest;
        foreach (var type in types)
        {
            foreach (var constructor in type.GetConstructors(OWN)) Compile(constructor);
            foreach (var method in type.GetMethods(OWN)) Compile(method);
        }
        GC.Collect(1);          // otherwise a garbage collection would happen in a later frame
    }, TaskCreationOptions.LongRunning);

    /// <summary>Skips generic methods, because their type arguments are unknown.</summary>
    static void Compile(MethodBase method)
    {
        if (method.ContainsGenericParameters || method.GetMethodBody() == null) return;
        method.MethodHandle.GetFunctionPointer();       // virtual methods without an entry point are ignored
        RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }
}
