/*
 * Turns breadcrumbs and recorded errors into text for `ErrorLog`. Log adds a breadcrumb directly,
 * while the RecordException overloads meet in Record, which builds a RecordedException and reports
 * it to EngineLog, where `ErrorLog` listens once it has been opened. PostConstruct sets the build
 * at once and the world after each login, so that later entries name both.
 */
using System.Collections;
using System.Diagnostics;
using System.Text;
using Tarvenor.Frame.Devices;
using Tarvenor.Frame.Logins;
using Tarvenor.Ui.Data.Flags;

namespace Tarvenor.Services.Trackers;

/// <summary>Writes to `ErrorLog`. The player's name is left out, so that the player can pass the file on.</summary>
public sealed class FaultbeamErrorTracker : IErrorTracker, IPostConstruct
{
    const string FAKE_STACK_TRACE_START = "   at ";
    const string FAKE_STACK_TRACE_METHOD = ".ReportCustomException()";
    const string WORLD_NAME_KEY = "World";
    const string BUILD_NAME_KEY = "Build";

    [Inject] public ICurrentWorldDataProvider CurrentWorldDataProvider { get; set; }
    [Inject] public LoginCompletedSignal LoginCompletedSignal { get; set; }

    public void PostConstruct()
    {
        LoginCompletedSignal.AddListener(OnLoginComplete);
        ErrorLog.SetKey(BUILD_NAME_KEY, $"{ApplicationInfo.BuildJobName} {ApplicationInfo.BuildJobNumber} {ApplicationInfo.BuildTime}");
    }

    public void Log(string message, Exception? exception = null) => ErrorLog.AddStep(exception == null ? message : message + Describe(exception));

    public void RecordException(string name, string reason, Exception? exception) => Record(name, reason, exception?.StackTrace, exception);
    public void RecordException(string name, string reason, string? stackTrace) => Record(name, reason, stackTrace, null);
    public void RecordException(string name, string reason, StackTrace stackTrace) => Record(name, reason, stackTrace.ToString(), null);

    void OnLoginComplete() => ErrorLog.SetKey(WORLD_NAME_KEY, CurrentWorldDataProvider.GetWorldId());

    /// <summary>Reports at once instead of through the main-thread queue, because a logout clears that queue and errors often cause one.</summary>
    static void Record(string name, string reason, string? stackTrace, Exception? exception)
    {
        // An exception that was never thrown has no stack trace, so the current stack is used,
        // which at least shows who recorded the error.
        if (string.IsNullOrEmpty(stackTrace)) stackTrace = new StackTrace(fNeedFileInfo: true).ToString();
        // The made-up first frame carries the name. "Load Error" becomes "   at Load
        // Error.ReportCustomException()", while the exception's own name becomes "Load_Error".
        string stack = $"{FAKE_STACK_TRACE_START}{name}{FAKE_STACK_TRACE_METHOD}\n{stackTrace}";
        EngineLog.Report(new RecordedException(name.Replace(' ', '_'), $"{reason}\n. Passed Exception: {Describe(exception)}", stack), nameof(ErrorTracking));
    }

    static string Describe(Exception? exception)
    {
        // Reached only from Record, since Log leaves the description out when there is no
        // exception.
        if (exception == null) return "No exception provided\n";
        var text = new StringBuilder($"{exception.GetType().FullName}\n Message: {exception.Message}\n Source: {exception.Source}\n");
        // Data holds the key and value pairs that code attached to the exception, which its
        // message does not show.
        foreach (DictionaryEntry entry in exception.Data) text.Append($"Data: {entry.Key} -> {entry.Value}\n");
        return text.ToString();
    }
}
