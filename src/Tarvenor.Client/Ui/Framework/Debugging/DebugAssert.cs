using System.Diagnostics;
using System.Globalization;
using Tarvenor.Services.Logging;

namespace Tarvenor.Ui.Framework.Debugging;

/// <summary>Asserts for debug builds. A failed one is logged as an error and shown in a box, where it can be ignored for the rest of the run.
/// Safe to call from any thread.</summary>
public static class DebugAssert
{
    /// <summary>Also the lock of both collections.</summary>
    static readonly HashSet<string> s_assertsToIgnore = [];
    static readonly List<string> s_unseen = [];

    static DebugAssert() => Statics.OnReset(() =>
    {
        s_assertsToIgnore.Clear();
        s_unseen.Clear();
    });

    [Conditional("DEBUG")]
    public static void Assert(bool condition, string message, params ReadOnlySpan<object?> arguments)
    {
        if (!condition) AssertInternal(arguments.IsEmpty ? message : string.Format(CultureInfo.InvariantCulture, message, arguments));
    }

    static void AssertInternal(string message)
    {
        string text = $"Message: {message}\n --- \nCallstack:\n{new StackTrace(skipFrames: 2, fNeedFileInfo: true)}";
        lock (s_assertsToIgnore)
        {
            if (s_assertsToIgnore.Contains(text)) return;
            if (!s_unseen.Contains(text)) s_unseen.Add(text);
        }
        Logger.Error(typeof(DebugAssert), $"Assert: {message}");
    }

    /// <summary>The text of the oldest failure that has not been shown, or null.</summary>
    internal static string? TakeFailure()
    {
        lock (s_assertsToIgnore)
        {
            if (s_unseen is not [var text, ..]) return null;
            s_unseen.RemoveAt(0);
            return text;
        }
    }

    internal static void Ignore(string text)
    {
        lock (s_assertsToIgnore)
        {
            s_assertsToIgnore.Add(text);
            s_unseen.Remove(text);
        }
    }
}
