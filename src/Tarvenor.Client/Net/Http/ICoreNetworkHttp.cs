namespace Tarvenor.Net.Http;

/// Requests to web servers other than the game's. Payloads and responses are texts or byte arrays.
/// Each request ends with one of its two callbacks, on the main thread and never inside the call.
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

    /// <param name="timeout">Seconds for a whole request; 0 for no limit, as at the start.</param>
    void SetTimeout(int timeout);
}
