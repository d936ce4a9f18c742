/*
 * Wraps a function in a delegate that takes fewer arguments. The leading parameters stay open and
 * the trailing ones are stored in the closure, so `ToOneParameterFunc(f, 5)` called with 2 runs
 * `f(2, 5)`. Nothing runs until the delegate is called, and each call runs the function anew.
 */
namespace Tarvenor.Core;

/// <summary>Fixes the last arguments of a function, as they are now: unlike a lambda, it does not see a variable change later.
/// An action drops the result.</summary>
public static class MethodUtils
{
    /// <summary>
    /// For an argument of a reference type only the reference is fixed; later changes inside the
    /// object are still seen.
    /// </summary>
    public static Action ToParameterlessAction<T1, TReturn>(Func<T1, TReturn> func, T1 param1) =>
        () => func(param1);
    public static Action ToParameterlessAction<T1, T2, TReturn>(Func<T1, T2, TReturn> func, T1 param1, T2 param2) =>
        () => func(param1, param2);
    public static Action ToParameterlessAction<T1, T2, T3, TReturn>(Func<T1, T2, T3, TReturn> func, T1 param1, T2 param2, T3 param3) =>
        () => func(param1, param2, param3);

    /// <summary>
    /// Each call creates a new delegate that equals no earlier one, even for the same arguments.
    /// Keep the returned one if it must be unsubscribed later.
    /// </summary>
    public static Action<T1> ToOneParameterAction<T1, T2, TReturn>(Func<T1, T2, TReturn> func, T2 param2) =>
        a => func(a, param2);
    public static Action<T1> ToOneParameterAction<T1, T2, T3, TReturn>(Func<T1, T2, T3, TReturn> func, T2 param2, T3 param3) =>
        a => func(a, param2, param3);
    public static Action<T1> ToOneParameterAction<T1, T2, T3, T4, TReturn>(Func<T1, T2, T3, T4, TReturn> func, T2 param2, T3 param3, T4 param4) =>
        a => func(a, param2, param3, param4);

    public static Action<T1, T2> ToTwoParameterAction<T1, T2, T3, TReturn>(Func<T1, T2, T3, TReturn> func, T3 param3) =>
        (a, b) => func(a, b, param3);

    public static Func<TReturn> ToParameterlessFunc<T1, TReturn>(Func<T1, TReturn> func, T1 param1) =>
        () => func(param1);

    public static Func<T1, TReturn> ToOneParameterFunc<T1, T2, TReturn>(Func<T1, T2, TReturn> func, T2 param2) =>
        a => func(a, param2);
    public static Func<T1, TReturn> ToOneParameterFunc<T1, T2, T3, TReturn>(Func<T1, T2, T3, TReturn> func, T2 param2, T3 param3) =>
        a => func(a, param2, param3);

    public static Func<T1, T2, TReturn> ToTwoParameterFunc<T1, T2, T3, TReturn>(Func<T1, T2, T3, TReturn> func, T3 param3) =>
        (a, b) => func(a, b, param3);
}
