namespace Tarvenor.Net.Http;

/// <param name="response">The body as a string, null if it is empty, or as a byte array, depending on the type.</param>
public delegate void HttpSuccessCallback<in TResponse>(TResponse? response, HttpResponse httpResponse) where TResponse : class;
