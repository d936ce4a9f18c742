using System.Reflection;
using System.Runtime.CompilerServices;

namespace Tarvenor.Engine;

/// Turns methods into machine code on a thread of its own, so that a frame that needs hundreds of them for the first time does not have to.
/// Nothing of the types runs meanwhile, not even a static constructor.
public static class Precompiler
{
    const BindingFlags OWN = BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    /// The program may end before it is done.
    public static Task Start(IEnumerable<Type> types) => Task.Factory.StartNew(() =>
    {
        Thread.CurrentThread.Priority = ThreadPriority.Lowest;
        foreach (var type in types)
        {
            foreach (var constructor in type.GetConstructors(OWN)) Compile(constructor);
            foreach (var method in type.GetMethods(OWN)) Compile(method);
        }
        GC.Collect(1);          // else the first frame that needs memory would clear up after it
    }, TaskCreationOptions.LongRunning);

    /// Which forms of a generic method will be needed, nobody knows yet.
    static void Compile(MethodBase method)
    {
        if (method.ContainsGenericParameters || method.GetMethodBody() == null) return;
        method.MethodHandle.GetFunctionPointer();       // a virtual method without an entry point is passed over
        RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }
}
