namespace Tarvenor.Net.Http;

/// <param name="response">The body as the caller wants it: a text, which is null without a body, or bytes.</param>
public delegate void HttpSuccessCallback<in TResponse>(TResponse? response, HttpResponse httpResponse) where TResponse : class;
