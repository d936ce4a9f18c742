/*
 * Receives a failed request's error text, together with its response data.
 */
namespace Tarvenor.Net.Http;

public delegate void HttpErrorCallback(string errorMessage, HttpResponse httpResponse);
