using System.Diagnostics;
using System.Globalization;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.StartupData;
using Tarvenor.Injection;

namespace Tarvenor.Game;

/// <summary>Prints when each step of the start has finished, in seconds since the program started.</summary>
sealed class StartTimings
{
    readonly HashSet<string> _told = [];
    Context? _context;

    public static void Note(string step) =>
        EngineLog.Print(
            string.Create(CultureInfo.InvariantCulture, $"{(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds,6:0.00} s  {step}"));

    /// <summary>Called once per frame. Adds the listeners as soon as there is a context.</summary>
    public void Look()
    {
        if (_context == Context.Root || Context.Root is not { } context) return;
        _context = context;
        NoteOnce("first scene, context");
        context.Binder.Get<ResponseLoginCredentialsVerifiedSignal>().AddListener(_ => NoteOnce("logged in"));
        context.Binder.Get<ResponseStaticStartupDataReceivedSignal>().AddListener(_ => NoteOnce("game definitions"));
        context.Binder.Get<ResponseDynamicStartupDataReceivedSignal>().AddListener(_ => NoteOnce("player's state"));
        context.Binder.Get<SceneSwitchedSignal>().AddListener(() => NoteOnce("city stands"));
    }

    void NoteOnce(string step)
    {
        if (_told.Add(step)) Note(step);
    }
}
