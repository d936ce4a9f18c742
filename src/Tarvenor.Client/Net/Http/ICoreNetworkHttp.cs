namespace Tarvenor.Net.Http;

/// <summary>Sends requests to web servers other than the game's own. Payloads and responses are strings or byte arrays.
/// Exactly one of the two callbacks is called, on the main thread and never before the method has returned.</summary>
public interface ICoreNetworkHttp
{
    void Get<TResponse>(string url, HttpSuccessCallback<TResponse>? successCallback, HttpErrorCallback? errorCallback,
        Dictionary<string, string>? header = null)
        where TResponse : class;

    void Post<TPayload, TResponse>(
        TPayload? payload, string url, HttpSuccessCallback<TResponse>? successCallback, HttpErrorCallback? errorCallback,
        Dictionary<string, string>? header = null)
        where TPayload : class where TResponse : class;

    void Put<TPayload, TResponse>(
        TPayload? payload, string url, HttpSuccessCallback<TResponse>? successCallback, HttpErrorCallback? errorCallback,
        Dictionary<string, string>? header = null)
        where TPayload : class where TResponse : class;

    /// <param name="timeout">Seconds for a whole request. 0, the default, disables the time-out.</param>
    void SetTimeout(int timeout);
}
