using System.Diagnostics;

namespace Tarvenor.Injection;

/// <summary>Notices in debug builds when something that belongs to the main thread is used by another one.</summary>
readonly struct MainThread()
{
    readonly int _id = Environment.CurrentManagedThreadId;

    [Conditional("DEBUG")]
    public void Check(object user)
    {
        if (Environment.CurrentManagedThreadId != _id) throw new InvalidOperationException($"{user.GetType()} is used off the main thread");
    }
}
