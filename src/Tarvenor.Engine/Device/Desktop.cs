using System.ComponentModel;
using System.Diagnostics;

namespace Tarvenor.Engine;

/// <summary>Shows notifications on the desktop. This requires the program `notify-send`, which most Linux desktops have.
/// On other systems nothing is shown.</summary>
static class Desktop
{
    const string DEFAULT_ACTION = "default";

    static Desktop() => Statics.OnReset(() => Presenter = Present);

    /// <summary>Replaced in tests, so that no program is started.</summary>
    internal static Action<string, string, Action> Presenter { get; set; } = Present;

    /// <param name="clicked">Called on the main thread after a click on the notification has brought the window to the front.</param>
    internal static void Show(string title, string text, Action clicked) => Presenter(title, text, () =>
    {
        Host.Window.Raise();
        clicked();
    });

    /// <summary>The texts are passed as separate arguments without a shell. The program prints the action's name if the player clicks.</summary>
    internal static ProcessStartInfo Command(string title, string text, bool clickable) => new("notify-send",
    [
        $"--app-name={nameof(Tarvenor)}",
        .. clickable ? [$"--action={DEFAULT_ACTION}=Show"] : Array.Empty<string>(),
        "--", title, WithoutMarkup(text),
    ])
    {
        RedirectStandardOutput = true,
        RedirectStandardError = true,
    };

    static async void Present(string title, string text, Action clicked)
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            // Versions before 0.8 do not support the action.
            if (!await Run(Command(title, text, clickable: true), clicked)) await Run(Command(title, text, clickable: false), clicked);
        }
        catch (Exception e) when (e is Win32Exception or InvalidOperationException or IOException)
        {
            EngineLog.Write(LogLevel.Info, nameof(Desktop), "The desktop shows no notifications: {0}", e.Message);
        }
    }

    /// <summary>Waits until the notification is closed. Returns false if it could not be shown.</summary>
    static async Task<bool> Run(ProcessStartInfo command, Action clicked)
    {
        using var process = Process.Start(command)!;
        if (await process.StandardOutput.ReadLineAsync() == DEFAULT_ACTION) App.Post(clicked);
        await process.WaitForExitAsync();
        return process.ExitCode == 0;
    }

    /// <summary>Escapes the text, because desktops interpret markup.</summary>
    static string WithoutMarkup(string text) => text.Replace("&", "&amp;").Replace("<", "&lt;").Replace(">", "&gt;");
}
