namespace Tarvenor.Services.Trackers;

/// What happens in the game, by name. Here no service for statistics hears of it: the events are the steps that `ErrorTracking` writes beside a fault.
/// Called from any thread.
public static class LuminaAnswers
{
    public static void LogLoginError(string reason) => Log("Login Error", ("Reason", reason));
    public static void LogLogout(string reason) => Log("Logout", ("Reason", reason));
    public static void LogDelayedResponse() => Log("Waiting for delayed response");
    public static void LogMasterServerLoginError(string error) => Log("Master Server Login Error", ("Error Message", error));
    public static void LogWebsocketError(int code, string message) => Log("Websocket connection error", ("Error Code", code), ("Error Message", message));
    public static void LogWebSocketClosed() => Log("Websocket connection closed");
    public static void LogBackendError(int group, int code, string message) => Log("Backend Game Error", ("Error Code", $"{group}-{code}:\"{message}\""));
    public static void LogInvalidCertificate(string module) => Log("Certificate Invalid", ("Module", module));

    static void Log(string name, params ReadOnlySpan<(string Key, object Value)> attributes)
    {
        string text = name;
        foreach (var (key, value) in attributes) text += $", {key}: {value}";
        ErrorTracking.Log(text);
    }
}
